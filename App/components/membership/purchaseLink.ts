import { fullName } from '@/basics/format';
import type { UserProfile } from '@/types/customer';

interface Purchase {
  /** The page of the web shop that sells the membership. */
  page: string;
  sku: string;
  user: UserProfile | null;
  phone?: string;
  /** The temporary card that the membership replaces. */
  card?: string | null;
}

/** The web shop's page that sells the membership, with the customer's details filled in. */
export function purchaseLink({ page, sku, user, phone = user?.phone, card }: Purchase): string {
  const values = {
    sku,
    qty: 1,
    name: fullName(user),
    email: user?.email ?? '',
    phone: phone ?? '',
    temp_member: card ?? '',
  };
  const query = Object.entries(values).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return `${page}?${query.join('&')}`;
}
