import { PhoneOrEmail } from '@/library/contact';
import type { UserProfile } from '@/types/customer';

/** A phone number or e-mail address that differs between the account and the member record. */
export interface ContactConflict {
  kind: 'phone' | 'email';
  /** The values to choose from; a missing or invalid one is left out. */
  account?: string;
  member?: string;
}

/** Phone numbers first: the addresses are compared once those agree. */
export function conflictOf(user: UserProfile): ContactConflict | null {
  if (!user.is_paid_member) return null;
  const { member_phone, member_email } = user.member_detail ?? {};
  const phones = {
    kind: 'phone',
    account: PhoneOrEmail(user.phone).phone,
    member: PhoneOrEmail(member_phone).phone,
  } as const;
  if (phones.account !== phones.member) return phones;
  const emails = {
    kind: 'email',
    account: PhoneOrEmail(user.email).email,
    member: PhoneOrEmail(member_email).email,
  } as const;
  return emails.account !== emails.member ? emails : null;
}
