import type * as v from 'valibot';
import { entryOf } from '@/basics/entryOf';
import { keptText, keptValue } from '@/platform/keep';
import { DeviceRegistration, SignedInCustomer } from '@/types/account';
import { Cart } from '@/types/cart';
import { CategoryData, CategoryNode, CategoryRecommendation } from '@/types/category';
import { HomeBanner, HomeBrand } from '@/types/content';
import { BankInstallment } from '@/types/credit';
import {
  InboxPage,
  MemberSummary,
  MembershipProfile,
  MemberVouchers,
  OnlineVouchers,
  UserProfile,
  Wishes,
} from '@/types/customer';
import { Inspiration } from '@/types/inspiration';
import { RatingHistory, StoreVisit } from '@/types/misc';
import {
  anything,
  byKey,
  flag,
  id,
  list,
  maybe,
  number,
  orOlder,
  read,
  record,
  text,
} from '@/types/readers';
import { SavedReceipt } from '@/types/receipt';
import { StoreNewRetailData } from '@/types/store';
import type { Fields, RootState } from './records';
import { wishesOf } from './user';

/** Whether and where the store's records are kept on the phone. */
export const PersistConfig = {
  active: true,
  /** Raise it when older records can't be read any more: they are deleted, and the sign-in ends. */
  reducerVersion: '1.3',
  key: 'persist:mondavio',
};

type Schemas = {
  [Name in keyof RootState]?: {
    [Field in keyof RootState[Name]]?: v.GenericSchema<unknown, RootState[Name][Field]>;
  };
};

/** Older versions have kept whole products. */
const WishedProducts = record({
  items: list(record({ variants: list(record({ sku: text })) })),
});

/**
 * Which fields of the store's records are persisted, and the schemas that read them. An older
 * version may have written them: a field whose schema changes needs `orOlder`. The state of
 * requests, such as `fetching`, isn't persisted.
 */
const keptRecords = {
  auth: {
    user: SignedInCustomer,
    dataDeviceToken: DeviceRegistration,
  },
  storeNewRetail: { data: StoreNewRetailData },
  user: {
    user: UserProfile,
    member: MemberSummary,
    profileMembership: MembershipProfile,
    voucher: MemberVouchers,
    onlineVoucher: OnlineVouchers,
    wishlist: orOlder(Wishes, WishedProducts, 'items', wishesOf),
    notification: InboxPage,
    notificationPage: number,
    notificationLastPage: flag,
    deviceToken: text,
  },
  category: {
    payload: list(CategoryNode),
    data: CategoryData,
    categoryRecommendation: list(CategoryRecommendation),
    favoriteCategory: list(CategoryNode),
  },
  home: { brand: list(HomeBrand), banner: list(HomeBanner) },
  inspiration: { data: list(Inspiration) },
  cart: { data: Cart },
  prevSearch: { data: list(text) },
  flag: { skipTutorialAR: flag },
  orderOfflineNonMember: { orderList: list(SavedReceipt) },
} satisfies Schemas;

/** Each record has a row of its own: a garbled one loses only itself. */
export const keptRows = Object.entries(keptRecords).map(([name, schemas]) => ({
  name,
  ...keptValue(`${PersistConfig.key}:${name}`, () => byKey(anything)),
  /** The fields of the record that are persisted. */
  fieldsOf: (record?: Fields): Fields =>
    Object.fromEntries(Object.keys(schemas).map((field) => [field, entryOf(record, field)])),
  /** The fields to restore from a row. One that doesn't fit its schema keeps its initial value. */
  parse: (row: Fields): Fields =>
    Object.fromEntries(
      Object.entries(schemas)
        .map(([field, schema]) => [field, read(schema, entryOf(row, field))])
        .filter(([, value]) => value !== undefined),
    ),
}));

/** The records that tell who is signed in. */
export const customerRecordNames = ['auth', 'user'];

/** Older versions have kept all records in this one row, each as JSON text. */
export const oldRow = keptValue(PersistConfig.key, () => byKey(text));

/** The fields of the store that a reopened form needs, besides its `usePersistedState`. */
export const formRecords = {
  auth: ['forgetPass'],
  returnHandler: ['products', 'invoices', 'address', 'images'],
  reviewHandler: ['images', 'reviewModalData', 'uploadImageError'],
} satisfies { [Name in keyof RootState]?: (keyof RootState[Name])[] };

/**
 * What else the phone keeps. All that is more than a plain text belongs here: a value may crash the
 * app at each start, so the recovery (`dropKept`) deletes them all.
 */
export const keptValues = {
  banks: keptValue('BANK_INSTALLMENT', () => list(BankInstallment)),
  banksEnd: keptValue('expBankInstalment', () => text),
  lastSeen: keptValue('last_seen_products', () => list(text)),
  ratings: keptValue('Rating', () => RatingHistory),
  storeVisit: keptValue('store_new_retail_data', () => StoreVisit),
  /** When the app last renewed the member's QR code automatically. */
  qrRenewal: keptText('@qrSession'),
  /** The form that is open while the shopper uses another app. Only the same build can read it. */
  openForm: keptValue('open_form', () =>
    record({
      build: text,
      at: number,
      customer: maybe(id),
      routes: list(anything),
      values: byKey(anything),
      records: byKey(byKey(anything)),
    }),
  ),
  /** A link that came before the app could open it. */
  dynamicLink: keptValue('DynamicLink Payload', () => record({ url: text })),
};
