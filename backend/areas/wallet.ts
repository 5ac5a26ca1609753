import type { MemberVoucher, OnlineVoucher } from '@/types/voucher';
import type { SampleState } from '../state';

/** What a customer can pay with: at the till of a store, and in the app. */
export interface Wallet {
  store: MemberVoucher[];
  online: OnlineVoucher[];
}

export function walletOf(state: SampleState, customerId: number | null): Wallet {
  if (customerId === null) return { store: [], online: [] };
  state.wallets[customerId] ??= { store: [], online: [] };
  return state.wallets[customerId];
}
