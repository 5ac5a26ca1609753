import type { Enquiry } from '@/types/account';
import type { SearchLogEntry } from '@/types/catalogue';
import type { AppOpinion, AppRating } from '@/types/feedback';
import type { CrashFeedback } from '@/types/misc';
import type { Id } from '@/types/readers';
import { sampleCustomers, sampleMemberCards } from './samples/customers';
import { sampleNews } from './samples/news';
import { samplePurchases } from './samples/purchases';
import type { Handover, PendingCard, StoredCart } from './stored';

/** A customer's sign-in: the token that the app sends, and who it belongs to. */
type Sessions = Record<string, Id>;

const sampleState = (now: Date) => ({
  sessions: {} as Sessions,
  customers: sampleCustomers(now),
  memberCards: sampleMemberCards(),
  /** Codes that were sent and not used yet, by contact and purpose: "081200000001:register". */
  codes: {} as Record<string, true>,
  /** Phone numbers that were confirmed by a code before an account had them. */
  confirmedPhones: [] as string[],
  /** E-mail addresses and phone numbers of closed accounts. */
  closedContacts: [] as string[],
  enquiries: [] as Enquiry[],
  /** Tokens of orders on another marketplace: each signs its customer in once. */
  acquisitions: { 'marketplace-1002': 1002 } as Record<string, Id>,
  /** Cards to confirm on the bank's page, by the id in its address. */
  pendingCards: {} as Record<string, PendingCard>,
  carts: {} as Record<string, StoredCart>,
  /** The ticked lines that a customer is about to pay for, by the payment's cart id. */
  handovers: {} as Record<string, Handover>,
  /** The number of the newest order. */
  lastOrderNo: 270_000,
  /** The number of each paid order, by the payment's cart id. */
  paid: {} as Record<string, string>,
  ...samplePurchases(now),
  /** By the id of the device. */
  appRatings: {} as Record<string, AppRating>,
  appOpinions: [] as AppOpinion[],
  crashFeedback: [] as CrashFeedback[],

  // Catalogue and content
  searchLog: [] as SearchLogEntry[],
  /** By customer, the newest keyword first. */
  searchHistory: {} as Record<number, string[]>,
  /** What the app told the search service about taps. */
  searchEvents: [] as unknown[],
  subscribers: [] as string[],
  news: sampleNews(now),
});

/**
 * Everything the sample back end remembers. It is one JSON tree, so that a test can read and patch
 * it; each area keeps its own branch. The samples themselves never change.
 */
export const createState = (now: Date) => structuredClone(sampleState(now));

export type SampleState = ReturnType<typeof createState>;
