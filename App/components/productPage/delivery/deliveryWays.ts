import type { DeliveryWays, PickupSelection } from '@/types/availability';
import type { ProductStock, ProductVariant, StockLocation } from '@/types/product';
import type { ProductRequestKind } from '../page/productRecord';
import { neededQuantity, pickableStores } from '../variants/variantRules';

interface Answers {
  stock?: ProductStock | null;
  canDelivery?: DeliveryWays | null;
  missing?: readonly ProductRequestKind[];
}

export const WAYS_UNKNOWN = 'Pilihan pengiriman belum dapat dimuat';

/** A request has failed, so there may be more ways to get the product than the known ones. */
export const areWaysUnknown = ({ stock, canDelivery, missing = [] }: Answers): boolean =>
  (!stock && missing.includes('stock')) || (!canDelivery && missing.includes('canDelivery'));

export interface Choice {
  activeVariant?: Partial<ProductVariant> | null;
  quantity?: number | string;
  stock?: ProductStock | null;
  canDelivery?: DeliveryWays | null;
}

/** True as well while the stock isn't known. */
export const isSoldOut = (stock?: ProductStock | null): boolean =>
  !stock || (stock.global_stock_qty ?? 1) <= 0;

/** Whether a place only sends products, so that nobody can pick them up there. */
export const onlySends = (place?: StockLocation): boolean => !!place?.pickup_code.startsWith('M');

/** How the shopper can get the product, and the stores that have enough of it. */
export function waysOf({ activeVariant, quantity = 1, stock, canDelivery }: Choice) {
  const stores = pickableStores(stock, neededQuantity(activeVariant, quantity));
  const isSentOnly = onlySends(stores[0]);
  const [firstLocation] = stock?.location ?? [];
  const isHeldInStores =
    !!firstLocation &&
    stock?.global_stock_qty !== 0 &&
    firstLocation.pickup_code !== 'DC' &&
    Number(firstLocation.qty) > 0 &&
    stock?.location?.some(({ show_store }) => show_store) === true;
  return {
    stores,
    canSend:
      isSentOnly ||
      !!(
        canDelivery?.can_delivery ||
        canDelivery?.can_delivery_gosend ||
        canDelivery?.can_delivery_bluebird ||
        canDelivery?.can_delivery_ownfleet
      ),
    canPickUp: isHeldInStores && canDelivery?.can_pickup === true && !isSentOnly,
  };
}

export const pickupIn = (
  place: StockLocation,
  { activeVariant, quantity = 1 }: Choice,
  distance?: PickupSelection['distance'],
): PickupSelection => ({
  activeVariant,
  quantity: Number(quantity),
  sku: activeVariant?.sku ?? '',
  deliveryMethod: 'pickup',
  storeName: place.store?.name ?? '',
  storeCode: place.store?.store_code ?? '',
  pickupCode: place.pickup_code ?? '',
  distance,
});

/** A pickup in the store where the shopper scanned the product; null if the store lacks it. */
export function pickupHere(choice: Choice, storeCode?: string, isScanned?: boolean) {
  if (!storeCode || !isScanned) return null;
  const visitedStore = choice.stock?.location?.find(({ store }) => store?.store_code === storeCode);
  return visitedStore ? pickupIn(visitedStore, choice, '0') : null;
}
