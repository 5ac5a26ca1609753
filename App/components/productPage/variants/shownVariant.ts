import type { ProductParams } from '@/navigation/params';
import type { Product, ProductVariant } from '@/types/product';

type Variant = Partial<ProductVariant>;

/**
 * The chosen variant. At first that is the one that the page was opened for, else the back end's
 * default. A product that is loaded again starts with these too.
 */
export function shownVariant(
  product: Pick<Product, 'variants' | 'multivariants'> | null,
  chosenVariant: Variant | null,
  { itemData, chosenSku }: ProductParams = {},
): Variant | null {
  const variants: Variant[] = product?.variants ?? [];
  if (chosenVariant && variants.includes(chosenVariant)) return chosenVariant;
  const variantWith = (wantedSku?: string) => variants.find(({ sku }) => sku === wantedSku);
  const requestedVariant = chosenSku && variantWith(chosenSku);
  if (requestedVariant) return requestedVariant;
  // Lists open the first variant by default, so it says nothing about the shopper's choice.
  const listedVariant = variantWith(itemData?.variants?.[0]?.sku);
  if (listedVariant && listedVariant !== variants[0]) return listedVariant;
  const { attributes, default_selected_sku_index = 0 } = product?.multivariants ?? {};
  const defaultVariant = attributes?.top ? variants[default_selected_sku_index] : undefined;
  return defaultVariant ?? variants[0] ?? null;
}
