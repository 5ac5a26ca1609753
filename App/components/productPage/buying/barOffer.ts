import { isPreorder, soldOutText } from '@/components/cart/adding/buttonFace';
import { isBuyOneGetOne, isStoreOnly } from '@/components/productCard/facts';
import type { ProductParams } from '@/navigation/params';
import type { DeliveryWays, MaxStock } from '@/types/availability';
import type { Product, ProductStock, ProductVariant } from '@/types/product';
import { areWaysUnknown } from '../delivery/deliveryWays';
import type { ProductRequestKind } from '../page/productRecord';
import { pickableStores } from '../variants/variantRules';

/** A gift that goes with other products. */
const SAMPLE_GIFT = 'GWPSAMPLE';

interface Facts {
  payload: Partial<Product> | null;
  activeVariant: Partial<ProductVariant> | null;
  stock: ProductStock | null;
  maxStock: MaxStock | null;
  canDelivery: DeliveryWays | null;
  fetchingStock?: boolean;
  missing?: readonly ProductRequestKind[];
  route?: { params?: ProductParams };
}

/**
 * How many pieces are available: for a product that is sold in stores only, the stock of the first
 * store, else the maximum for the district.
 */
function countOf({ payload, stock, maxStock }: Facts) {
  const [firstLocation] = stock?.location ?? [];
  return isStoreOnly(payload) && firstLocation ? firstLocation.qty : maxStock?.max_stock;
}

/**
 * For a product that no courier delivers: whether no store shows it, or pickup is offered but no
 * store has it.
 */
function isOutOfReach({ stock, canDelivery }: Facts): boolean {
  const isShown = stock?.location?.some(({ show_store }) => show_store);
  return !isShown || (canDelivery?.can_pickup === true && !pickableStores(stock).length);
}

interface Offer {
  label: string;
  canBuy: boolean;
  /** The data that decides the offer is still loading. */
  isLoading?: boolean;
  /** A request has failed, so it is unknown whether the product is available. */
  isUnknown?: boolean;
}

const soldOutOffer = { label: 'Stok Habis', canBuy: false };
const loadingOffer = { label: 'Tambah ke keranjang', canBuy: false, isLoading: true };
const unknownOffer = { label: 'Cek ketersediaan lagi', canBuy: false, isUnknown: true };

/**
 * The text of the page's main button, and whether the product can be bought. The button waits only
 * for data that could still change that, and for the stock of a scanned product: with it, the
 * pickup in the visited store is preselected.
 */
export function offerOf(facts: Facts): Offer {
  const { activeVariant, payload, maxStock, canDelivery, fetchingStock, missing = [] } = facts;
  if (activeVariant?.sku === SAMPLE_GIFT) return { label: 'Produk tidak tersedia', canBuy: false };
  const needsStock = isStoreOnly(payload) || facts.route?.params?.isScanned;
  if (!maxStock || (fetchingStock && needsStock)) return loadingOffer;
  const count = countOf(facts);
  if (count === undefined && missing.includes('maxStock')) return unknownOffer;
  if (!(Number(count) > 0)) return { label: soldOutText(activeVariant), canBuy: false };
  if (Number(count) === 1 && isBuyOneGetOne(activeVariant)) return soldOutOffer;
  if (!canDelivery?.can_delivery) {
    if (fetchingStock || !(canDelivery || missing.includes('canDelivery'))) return loadingOffer;
    if (areWaysUnknown(facts)) return unknownOffer;
    if (isOutOfReach(facts)) return soldOutOffer;
  }
  return { label: isPreorder(activeVariant) ? 'Pre order' : 'Tambah ke keranjang', canBuy: true };
}
