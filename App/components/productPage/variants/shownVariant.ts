import type { ProductParams } from '@/navigation/params';
import type { Product, ProductVariant } from '@/types/product';

type Variant = Partial<ProductVariant>;

/**
 * The chosen variant; before there is one, that of the cart, the wishlist, the scanner or the page that
 * led here, or the one that the back end puts first. A product loaded anew starts so.
 */
export function shownVariant(
  product: Product | null,
  chosen: Variant | null,
  { itemData, isScanned }: ProductParams = {},
): Variant | null {
  const variants: Variant[] = product?.variants ?? [];
  if (chosen && variants.includes(chosen)) return chosen;
  const named = variants.find(({ sku }) => sku === itemData?.variants?.[0]?.sku);
  // Lists show the first variant of every product: it is nobody's choice.
  if (named && (isScanned || named !== variants[0])) return named;
  const { attributes, default_selected_sku_index = 0 } = product?.multivariants ?? {};
  const first = attributes?.top ? variants[default_selected_sku_index] : undefined;
  return first ?? variants[0] ?? null;
}
