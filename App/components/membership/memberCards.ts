import type { CompanyCode } from '@/types/customer';

interface MemberCard {
  /** The titles of the form for the card and of the registration. */
  title: string;
  registration: string;
  label: string;
  /** How many characters the card's number may have. */
  longest: number;
}

/** The companies whose member cards an account can hold, and what the app calls them. */
export const memberCards: Record<CompanyCode, MemberCard> = {
  NWK: {
    title: 'Member ID Domvela',
    registration: 'Daftar Member ID Domvela',
    label: 'ID Domvela',
    longest: 10,
  },
  ZBT: {
    title: 'Member ID Orv',
    registration: 'Daftar Member Orv',
    label: 'ID Orv',
    longest: 15,
  },
  FMQ: {
    title: 'Playmoor Joy Circle',
    registration: 'Daftar Playmoor',
    label: 'ID Joy Circle',
    longest: 10,
  },
};
