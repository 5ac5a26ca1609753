import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import Note from '@/kit/text/Note';
import { ErrorText, space } from '@/theme';
import { type Id, isSameId } from '@/types/readers';
import RegionPicker, { type SubmitRegion } from './RegionPicker';
import { type Level, type Place, placesOf } from './regions';
import type { District } from './useDistrict';

interface Props {
  district: District;
  onChoose: (district: District) => void;
}

export default function LocationForm({ district, onChoose }: Props) {
  const submit = useRef<() => void>(null);
  const [errorText, setErrorText] = useState('');

  const confirmSelection: SubmitRegion = (
    provinceId,
    cityId,
    kecamatanId,
    province,
    city,
    kecamatan,
  ) => {
    if (!cityId || !kecamatanId) {
      setErrorText(`${cityId ? 'Kecamatan' : 'Kota'} tidak boleh kosong`);
      return;
    }
    const places = placesOf({ province, city, kecamatan });
    const placeAt = (level: Level, placeId: Id): Place =>
      [...(places[level] ?? []), district[level]].find(({ id }) => isSameId(id, placeId)) ?? {
        id: placeId,
        name: '',
      };
    onChoose({
      province: placeAt('province', provinceId),
      city: placeAt('city', cityId),
      kecamatan: placeAt('kecamatan', kecamatanId),
    });
  };

  const { province, city, kecamatan } = district;
  return (
    // Also holds the sheet in which a place is searched, so it gets the taps there first.
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      <Note>Untuk pengiriman yang lebih akurat, Kami memerlukan data kecamatan Anda</Note>
      <RegionPicker
        address={{
          province: { province_id: province.id, province_name: province.name },
          city: { city_id: city.id, city_name: city.name },
          kecamatan: { kecamatan_id: kecamatan.id, kecamatan_name: kecamatan.name },
        }}
        pickerRef={submit}
        handleSubmit={confirmSelection}
        onPick={() => setErrorText('')}
      />
      {!!errorText && (
        <ErrorText role="alert" style={styles.error}>
          {errorText}
        </ErrorText>
      )}
      <Button
        fullWidth
        title="Lanjutkan"
        textStyle={styles.text}
        onPress={() => submit.current?.()}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.lg, padding: space.lg },
  text: { fontSize: 16 },
  error: { textAlign: 'center' },
});
