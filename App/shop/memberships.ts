import type { UserProfile } from '@/types/customer';

/** The products that make a customer a member, and that upgrade a member of the sister brand. */
export const MEMBERSHIP = '70000220';
export const UPGRADE = '70000216';

/** The sister brand's temporary card, until the membership is paid for. */
export const isTemporary = (card: string) => card.startsWith('TOM') && card.length === 10;

/** Whether the customer has bought it already: nobody needs it twice. */
export function hasMembership({ is_paid_member, group }: UserProfile, sku: string): boolean {
  if (sku === MEMBERSHIP) return is_paid_member;
  return sku === UPGRADE && Boolean(group?.ZBT) && !isTemporary(group?.ZBT ?? '');
}
