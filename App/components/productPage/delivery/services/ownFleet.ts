import { entryOf } from '@/basics/entryOf';
import type { DeliveryWays } from '@/types/availability';
import type { Product, ProductStock } from '@/types/product';

/** The company that delivers a product with its own cars; empty when a courier can. */
type FleetCompany = '' | 'ZBT' | 'NWK';

const centimetres: Record<string, number> = { MM: 0.1, M: 100 };

/** From this length, in centimetres, or weight, in kilograms, a product needs the own fleet. */
const LONG = 100;
const HEAVY = 27;

function isBulky(product: Partial<Product>): boolean {
  const { packaging_length = 0, packaging_width = 0, packaging_height = 0 } = product;
  const unit = entryOf(centimetres, product.packaging_uom) ?? 1;
  const longestSide = Math.max(packaging_length, packaging_width, packaging_height) * unit;
  return longestSide >= LONG || Math.trunc(Number(product.weight) || 0) >= HEAVY;
}

const companies: Record<string, FleetCompany> = { A: 'ZBT', H: 'NWK', J: 'NWK' };

/** The last store that belongs to a company of the group decides. */
const checkSupplierByStock = (stock: ProductStock | null): FleetCompany =>
  stock?.location
    ?.map(({ store }) => entryOf(companies, store?.store_code?.charAt(0)))
    .findLast(Boolean) ?? '';

export const checkOwnFleet = (
  product: Partial<Product> | null,
  stock: ProductStock | null,
  canDelivery: DeliveryWays | null,
): FleetCompany =>
  product && (isBulky(product) || canDelivery?.can_delivery_ownfleet)
    ? checkSupplierByStock(stock)
    : '';
