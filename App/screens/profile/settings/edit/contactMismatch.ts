import { PhoneOrEmail } from '@/basics/contact';
import type { UserProfile } from '@/types/customer';

/** A phone number or e-mail address that differs between the account and the member record. */
export interface ContactMismatch {
  kind: 'phone' | 'email';
  /** The values to choose from; a missing or invalid one is left out. */
  account?: string;
  member?: string;
}

/** Phone numbers first: the addresses are compared once those agree. */
export function conflictOf(user: UserProfile): ContactMismatch | null {
  if (!user.is_paid_member) return null;
  const { member_phone, member_email } = user.member_detail ?? {};
  const contacts = [
    ['phone', user.phone, member_phone],
    ['email', user.email, member_email],
  ] as const;
  for (const [kind, account, member] of contacts) {
    const [accountContact, memberContact] = [
      PhoneOrEmail(account)[kind],
      PhoneOrEmail(member)[kind],
    ];
    // Spaces, dashes and the like make no difference. The shopper sees the contacts as stored.
    if (accountContact !== memberContact)
      return { kind, account: accountContact && account, member: memberContact && member };
  }
  return null;
}
