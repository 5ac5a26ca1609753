import { entryOf } from '@/basics/entryOf';
import type { Multivariants, Product, ProductVariant, VariantChoice } from '@/types/product';

type Variant = Partial<ProductVariant>;

const attributeOf = (key: VariantChoice): string => key.split('~')[0] ?? '';
export const isColour = (key: VariantChoice): boolean => attributeOf(key) === 'color';

const combinationsOf = ({ variants_structure }: Multivariants) =>
  variants_structure?.combinations ?? [];

/** The colour and the size of a variant. */
export function choicesOf(product: Partial<Product>, variant: Variant | null): VariantChoice[] {
  const variants: Variant[] = product.variants ?? [];
  return (variant && combinationsOf(product.multivariants ?? {})[variants.indexOf(variant)]) ?? [];
}

/** Whether a size is available; for a product with colours, in the chosen one. */
export function isSizeOffered(
  model: Multivariants,
  choices: VariantChoice[],
  size: VariantChoice,
): boolean {
  const rules = model.component_rendering_rule ?? {};
  if (!entryOf(rules, size)?.active) return false;
  if (!model.attributes?.names?.includes('color')) return true;
  const colour = choices.find(isColour);
  const sizes = entryOf(rules, colour)?.next_sequence || [];
  return !!colour && (!sizes.length || sizes.includes(size));
}

/**
 * The variant after a tap on a colour or a size. When the new colour lacks the chosen size, its own
 * first size is taken.
 */
export function variantFor(
  product: Partial<Product>,
  choices: VariantChoice[],
  tappedChoice: VariantChoice,
): Variant | undefined {
  const { variants = [], multivariants: model = {} } = product;
  const candidates = [
    [...choices.filter((key) => attributeOf(key) !== attributeOf(tappedChoice)), tappedChoice],
    [tappedChoice],
    [tappedChoice, entryOf(model.render_rule, tappedChoice)?.[0]],
  ];
  const combinations = combinationsOf(model);
  for (const candidate of candidates) {
    const index = combinations.findIndex(
      (keys) => keys.length === candidate.length && keys.every((key) => candidate.includes(key)),
    );
    if (variants[index]) return variants[index];
  }
  return undefined;
}
