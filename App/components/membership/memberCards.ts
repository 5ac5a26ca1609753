import type { CompanyCode } from '@/types/customer';

/** The companies whose member cards an account can hold, and what the app calls them. */
export const memberCards: Record<CompanyCode, { title: string; label: string; longest: number }> = {
  NWK: { title: 'Member ID Domvela', label: 'ID Domvela', longest: 10 },
  ZBT: { title: 'Member ID Orv', label: 'ID Orv', longest: 15 },
  FMQ: { title: 'Playmoor Joy Circle', label: 'ID Joy Circle', longest: 10 },
};
