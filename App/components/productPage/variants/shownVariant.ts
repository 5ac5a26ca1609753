import type { ProductParams } from '@/navigation/params';
import type { Product, ProductVariant } from '@/types/product';

type Variant = Partial<ProductVariant>;

/**
 * The chosen variant. At first that is the one that the page was opened for, else the back end's
 * default. A product that is loaded again starts with these too.
 */
export function shownVariant(
  product: Pick<Product, 'variants' | 'multivariants'> | null,
  chosen: Variant | null,
  { itemData, chosenSku }: ProductParams = {},
): Variant | null {
  const variants: Variant[] = product?.variants ?? [];
  if (chosen && variants.includes(chosen)) return chosen;
  const variantWith = (wanted?: string) => variants.find(({ sku }) => sku === wanted);
  const requested = chosenSku && variantWith(chosenSku);
  if (requested) return requested;
  // A list always opens the first variant, so that one need not be the shopper's choice.
  const listed = variantWith(itemData?.variants?.[0]?.sku);
  if (listed && listed !== variants[0]) return listed;
  const { attributes, default_selected_sku_index = 0 } = product?.multivariants ?? {};
  const first = attributes?.top ? variants[default_selected_sku_index] : undefined;
  return first ?? variants[0] ?? null;
}
