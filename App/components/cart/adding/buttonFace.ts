import type { ProductStock, ProductVariant } from '@/types/product';
import type { AddToCartPage } from './addToCartProps';

const PREORDER = 10;

/** The membership is only sold on its own screen. */
const MEMBERSHIP = '70000220';

const ownLabels: Partial<Record<AddToCartPage, string>> = {
  purchaseditem: 'Beli Lagi',
  memberUpgrade: 'Tingkatkan Membership',
  shopthelook: '+ Keranjang',
};

/** On these pages the button is offered regardless of the stock. */
const pagesIgnoringStock: (AddToCartPage | undefined)[] = [
  'pickupmodal',
  'productrecommendationcart',
  'purchaseditem',
  'memberUpgrade',
];

export const isPreorder = (variant?: Partial<ProductVariant> | null): boolean =>
  variant?.status_preorder === PREORDER;

export const soldOutText = (variant?: Partial<ProductVariant> | null): string =>
  variant?.label === 'New Arrivals' ? 'Coming Soon' : 'Stok Habis';

interface FaceProps {
  page?: AddToCartPage;
  activeVariant?: Partial<ProductVariant> | null;
  stock?: ProductStock | null;
  buttonText?: string;
  goToPage?: boolean;
}

/**
 * The button's text, or why nothing can be bought. Null hides the button: while the stock is
 * unknown, and for the membership product without `goToPage`.
 */
export function faceOf(props: FaceProps): { label: string; isOffered: boolean } | null {
  const { page, activeVariant, stock, buttonText = 'Tambahkan', goToPage } = props;
  const stockLeft = activeVariant?.is_in_stock;
  const isOffered =
    pagesIgnoringStock.includes(page) || (stockLeft ?? 0) > 0 || (stock?.global_stock_qty ?? 0) > 0;
  if (!isOffered) return stockLeft === 0 ? { label: soldOutText(activeVariant), isOffered } : null;
  if (activeVariant?.sku === MEMBERSHIP && !(page === 'memberUpgrade' && goToPage)) return null;
  const ownLabel = page && ownLabels[page];
  return { label: ownLabel ?? (isPreorder(activeVariant) ? 'Pre order' : buttonText), isOffered };
}
