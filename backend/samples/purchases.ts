import type { SatisfactionRate } from '@/types/receipt';
import { sampleOrders } from './orders';
import { sampleReceipts } from './receipts';
import { sampleReturns } from './returns';
import { sampleReviews } from './reviews';
import { sampleBankAccounts, sampleDeals, sampleUsedVouchers, sampleWallets } from './vouchers';

/** The customers' purchases, returns and reviews, and their vouchers and bank accounts. */
export function samplePurchases(now: Date) {
  const orders = sampleOrders(now);
  const deals = sampleDeals(now);
  return {
    orders,
    receipts: sampleReceipts(now),
    /** By the number of the transaction. */
    satisfaction: {} as Record<string, SatisfactionRate>,
    returns: sampleReturns(now, orders.UVR260019),
    reviews: sampleReviews(now, orders.UVR260010),
    /** Who likes a review, by its number. */
    likes: {} as Record<string, number[]>,
    /** Stars for the store, by invoice. */
    serviceRatings: {} as Record<string, number>,
    deals,
    wallets: sampleWallets(now, deals),
    /** When a store voucher was used, by its code. */
    usedVouchers: sampleUsedVouchers(now),
    bankAccounts: sampleBankAccounts(),
  };
}
