import { randomUUID } from 'node:crypto';
import AppConfig from '@/config/AppConfig';
import type { ClosingReason, InboxNotification, UserProfile } from '@/types/customer';
import type { PointHistoryRow } from '@/types/membership';
import type { Id } from '@/types/readers';
import { hashPassword } from '../password';
import type { StoredCustomer, StoredMemberCard } from '../stored';
import { dayInWords, daysAfter } from '../time';
import { productAt } from './goods';
import { promos } from './promos';
import { rina } from './rina';

/** The password of every sample customer. */
export const SAMPLE_PASSWORD = 'rumahku123';

const password = hashPassword(SAMPLE_PASSWORD);

const profileOf = (
  id: number,
  first_name: string,
  last_name: string,
  overrides: Partial<UserProfile> = {},
): UserProfile => ({
  customer_id: id,
  first_name,
  last_name,
  email: `${first_name.toLowerCase()}@example.test`,
  phone: `08120000${String(id - 1000).padStart(4, '0')}`,
  is_phone_valid: true,
  is_member: 0,
  is_paid_member: false,
  is_allow_upgrade_member: true,
  birth_date: '1990-05-17',
  gender: 'female',
  sex: 0,
  marital_status: 1,
  ktp: '',
  city: 'Jakarta Barat',
  address: '',
  birth_place: '',
  group: { ZBT: '', NWK: '', FMQ: '' },
  ...overrides,
});

/** The profile of a paying member who has this card. */
export const memberOf = (profile: UserProfile, card: string): UserProfile => ({
  ...profile,
  is_member: 1,
  is_paid_member: true,
  is_allow_upgrade_member: false,
  member_detail: {
    id_card: card,
    is_email_verified: 1,
    is_phone_verified: 1,
    member_email: profile.email,
    member_phone: profile.phone,
  },
  group: { ...profile.group, NWK: card },
});

export const closingReasons: ClosingReason[] = [
  'Saya punya akun lain',
  'Terlalu banyak pemberitahuan',
  'Saya tidak berbelanja di sini lagi',
  'Alasan lain',
].map((name, index) => ({ inactive_reason_id: index + 1, name }));

const customerWith = (
  profile: UserProfile,
  overrides: Partial<StoredCustomer> = {},
): StoredCustomer => ({
  profile,
  password,
  is_new: false,
  social: [],
  addresses: [],
  wishlist: [],
  cards: [],
  inbox: [],
  points: [],
  stamps: 0,
  ...overrides,
});

/** Someone who has just signed up. */
export const newCustomer = (
  id: number,
  {
    first_name,
    last_name,
    ...contact
  }: Pick<UserProfile, 'first_name' | 'email' | 'phone'> & {
    last_name: string;
  },
  overrides: Partial<StoredCustomer>,
): StoredCustomer =>
  customerWith(
    profileOf(id, first_name, last_name, {
      ...contact,
      birth_date: undefined,
      gender: undefined,
      sex: undefined,
      marital_status: 0,
      city: '',
    }),
    // A random password, which nobody knows, until the customer sets one.
    { password: hashPassword(randomUUID()), is_new: true, ...overrides },
  );

function pointsUntil(now: Date): PointHistoryRow[] {
  const rows = [120, -250, 310, 95, 60, -500, 410, 75, 180, 240, 130, 55, 90, 260, 45, 150];
  return rows.map((jml_point, index) => ({
    receive_no: `${jml_point < 0 ? 'RDM' : 'TRX'}26${String(4100 - index * 37)}`,
    createdate: dayInWords(daysAfter(now, -3 - index * 11)),
    jml_point,
  }));
}

const message = (notiftype: string, title: string, desc: string, page: string) => ({
  notiftype,
  title,
  desc,
  param: `https://${AppConfig.domvelaLinkHost}/${page}?itm_source=inbox`,
});

/** Messages of the shop, the newest first. Each opens the page that it is about. */
const inbox: InboxNotification[] = [
  message('member', 'Stamp Anda bertambah', 'Tukarkan dengan harga khusus.', 'digital-stamps'),
  message('online', 'Voucher baru untuk Anda', 'Klaim sebelum habis.', 'voucher-deals'),
  ...['', 'Masih berlaku: ', 'Segera berakhir: '].flatMap((news) =>
    promos
      .slice(0, 8)
      .map(({ key, title, text }, index) =>
        message(index % 3 ? 'promo' : 'news', news + title, text, `promopage/${key}`),
      ),
  ),
];

export const sampleCustomers = (now: Date): Record<string, StoredCustomer> => {
  const agus = memberOf(
    profileOf(1004, 'Agus', 'Pratama', { gender: 'male', sex: 1 }),
    'NDR0001004',
  );
  const tono = memberOf(
    profileOf(1007, 'Tono', 'Wijaya', { gender: 'male', sex: 1 }),
    'NDR0001007',
  );
  const customers = [
    customerWith(
      memberOf(profileOf(rina.customer_id, rina.first_name, rina.last_name), 'NDR0001001'),
      {
        addresses: [
          rina.address,
          {
            ...rina.address,
            address_id: 502,
            address_name: 'Kantor',
            full_address: 'Jl. Puri Indah Raya Blok U1, Lantai 8',
            post_code: '11610',
            is_default: '0',
          },
        ],
        cards: [
          {
            cc_number: '48111111-1114',
            cc_name: 'RINA WULANDARI',
            cc_brand: 'VISA',
            customer_id: rina.customer_id,
          },
        ],
        inbox,
        points: pointsUntil(now),
        stamps: 23,
        social: ['google'],
        wishlist: [1, 4, 6, 9, 12, 15, 19, 22].map((number) => productAt(number).sku),
      },
    ),
    // Has a member card that isn't connected with the account yet.
    customerWith(profileOf(1002, 'Budi', 'Santoso', { gender: 'male', sex: 1 }), {
      inbox: inbox.slice(0, 2),
    }),
    // Came through a social account and has no phone number yet.
    customerWith(profileOf(1003, 'Sari', 'Lestari', { phone: '', is_phone_valid: false }), {
      is_new: true,
      social: ['google'],
    }),
    // A member whose e-mail address and phone number are not verified.
    customerWith(
      {
        ...agus,
        is_phone_valid: false,
        member_detail: agus.member_detail && {
          ...agus.member_detail,
          is_email_verified: 0,
          is_phone_verified: 0,
        },
      },
      { points: pointsUntil(now).slice(6, 9) },
    ),
    // Codes can't be sent to this member's phone.
    customerWith(memberOf(profileOf(1005, 'Dewi', 'Anggraini'), 'NDR0001005'), {
      points: pointsUntil(now),
    }),
    // The membership was opened with another e-mail address than the account.
    customerWith({
      ...tono,
      member_detail: tono.member_detail && {
        ...tono.member_detail,
        member_email: 'tono.lama@example.test',
      },
    }),
    // Has a temporary card of the sister brand, which can be upgraded.
    customerWith(
      profileOf(1006, 'Maya', 'Putri', {
        is_member: 1,
        group: { ZBT: 'TOM0001006', NWK: '', FMQ: '' },
      }),
    ),
  ];
  return Object.fromEntries(customers.map((each) => [each.profile.customer_id, each]));
};

/** All these cards have the passkey 654321. */
export const sampleMemberCards = (): Record<string, StoredMemberCard> => {
  const card = (company: StoredMemberCard['company'], customer_id: Id | null, email?: string) => ({
    company,
    passkey: '654321',
    customer_id,
    email,
  });
  return {
    NDR0001001: card('NWK', 1001),
    NDR0001004: card('NWK', 1004),
    NDR0001005: card('NWK', 1005),
    NDR0001007: card('NWK', 1007),
    TOM0001006: card('ZBT', 1006),
    NDR0001002: card('NWK', null, 'budi@example.test'),
    ORE0002001: card('ZBT', null),
    NJC0003001: card('FMQ', null),
  };
};
