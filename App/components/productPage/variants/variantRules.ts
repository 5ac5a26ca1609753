import { isBuyOneGetOne } from '@/components/productCard/facts';
import type { ProductStock, ProductVariant, StockLocation } from '@/types/product';

type Variant = Partial<ProductVariant> | null | undefined;

/** How many pieces a store must have for an order of this quantity. */
export const neededQuantity = (variant: Variant, quantity: number | string): number =>
  Number(quantity) * (isBuyOneGetOne(variant) ? 2 : 1);

const isPickupPoint = ({ pickup_code }: StockLocation) =>
  pickup_code !== '' && pickup_code !== 'DC';

/** The stores where at least this many pieces can be picked up. */
export const pickableStores = (stock: ProductStock | null | undefined, neededQty = 1) =>
  (stock?.location ?? []).filter((each) => isPickupPoint(each) && Number(each.qty) >= neededQty);
