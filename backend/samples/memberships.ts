import type { CompanyCode } from '@/types/customer';
import type { StoredLine } from '../stored';
import { timeText } from '../time';

interface Membership {
  name: string;
  company: CompanyCode;
  price: number;
}

/** The app sells these on screens of their own. They aren't in any list or search result. */
export const memberships: Record<string, Membership> = {
  '70000216': { name: 'Orv Rewards', company: 'ZBT', price: 100_000 },
  '70000220': { name: 'Domvela Rewards', company: 'NWK', price: 100_000 },
};

export function membershipItemOf(sku: string, now: Date): StoredLine | undefined {
  const membership = memberships[sku];
  if (!membership) return undefined;
  const { name, price } = membership;
  return {
    id: Number(sku),
    sku,
    name: `Membership ${name}`,
    qty_ordered: 1,
    is_checked: true,
    status: true,
    max_qty: 1,
    created_at: timeText(now),
    primary_image_url: `/v1/membership/${name.toLowerCase().replace(' ', '-')}.webp`,
    prices: { normal_price: price, selling_price: price },
    row_total: price,
  };
}
