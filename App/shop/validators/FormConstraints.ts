import { IsEmail } from '@/basics/contact';
import { type ChosenRegion, regionRules } from './RegionConstraints';
import { firstBroken, isEmpty, phoneRules, postCodeRules, type Rule } from './rules';

type Typed<Field extends string> = { [Name in Field]?: string | null };

const GENERAL = 'Terjadi kesalahan, ulangi beberapa saat lagi';
const SHORTEST_PHONE = 10;
const SHORTEST_CARD = 10;

/** The profile form. */
export const updateConstraints = ({
  first_name,
  email,
  phone,
}: Typed<'first_name' | 'email' | 'phone'>) =>
  firstBroken(
    [isEmpty(first_name), 'Nama lengkap tidak boleh kosong'],
    [isEmpty(email), 'Email tidak boleh kosong'],
    [!IsEmail(email), 'Email tidak valid'],
    ...phoneRules(phone, SHORTEST_PHONE),
  );

type AddressForm = ChosenRegion &
  Typed<'address_name' | 'first_name' | 'phone' | 'full_address' | 'post_code'>;

export const addressConstraints = (address: AddressForm) =>
  firstBroken(
    [isEmpty(address.address_name), 'Nama alamat tidak boleh kosong'],
    [isEmpty(address.first_name), 'Nama penerima tidak boleh kosong'],
    ...phoneRules(address.phone, SHORTEST_PHONE),
    [isEmpty(address.full_address), 'Alamat tidak boleh kosong'],
    ...regionRules(address),
    ...postCodeRules(address.post_code),
  );

type MemberCardForm = Typed<'company_id' | 'member_id' | 'member_pin'>;

const memberCardRules = ({ company_id, member_id, member_pin }: MemberCardForm): Rule[] => [
  [isEmpty(company_id), GENERAL],
  [isEmpty(member_id), 'Member tidak boleh kosong'],
  [isEmpty(member_pin), 'Passkey tidak boleh kosong'],
];

export const getPointConstraints = (card: MemberCardForm) => firstBroken(...memberCardRules(card));

export const redeemPointConstraints = (
  card: MemberCardForm & { balance?: string | number | null },
) => firstBroken(...memberCardRules(card), [isEmpty(card.balance), GENERAL]);

const checkCard = (id: string | null | undefined, pattern: RegExp, brand: string) =>
  firstBroken([
    !pattern.test(id ?? '') || (id ?? '').length < SHORTEST_CARD,
    `Member number ${brand} tidak ditemukan`,
  ]);

export const memberGroupZBTConstraints = ({ ZBT }: Typed<'ZBT'>) =>
  checkCard(ZBT, /^(ORE|TOM|OR)./, 'Domvela');

export const memberGroupNWKConstraints = ({ NWK }: Typed<'NWK'>) =>
  checkCard(NWK, /DR./, 'Domvela');

export const memberGroupFMQConstraints = ({ FMQ }: Typed<'FMQ'>) =>
  checkCard(FMQ, /JC./, 'Playmoor');
