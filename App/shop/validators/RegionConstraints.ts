import type { CityPart, KecamatanPart, ProvincePart } from '@/types/address';
import { firstBroken, isEmpty, type Rule } from './rules';

export interface ChosenRegion {
  province?: Partial<ProvincePart> | null;
  city?: Partial<CityPart> | null;
  kecamatan?: Partial<KecamatanPart> | null;
}

export const regionRules = ({ province, city, kecamatan }: ChosenRegion): Rule[] => [
  [isEmpty(province?.province_id), 'Provinsi tidak boleh kosong'],
  [isEmpty(city?.city_id), 'Kota tidak boleh kosong'],
  [isEmpty(kecamatan?.kecamatan_id), 'Kecamatan tidak boleh kosong'],
];

export const addressConstraints = (region: ChosenRegion) => firstBroken(...regionRules(region));
