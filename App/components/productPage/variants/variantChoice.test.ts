import type { Product } from '@/types/product';
import { choicesOf, isSizeOffered, variantFor } from './variantChoice';

type Rules = NonNullable<NonNullable<Product['multivariants']>['component_rendering_rule']>;

/** One variant for each pair of colour and size, such as "Merah M"; "-" stands for none. */
function productWith(pairs: string[], rules: Rules = {}, render_rule = {}): Partial<Product> {
  const combinations = pairs.map((pair) => {
    const [colour, size] = pair.split(' ');
    return [...(colour !== '-' ? [`color~${colour}`] : []), ...(size ? [`size~${size}`] : [])];
  });
  const names = [...new Set(combinations.flat().map((key) => key.split('~')[0] ?? ''))];
  return {
    variants: pairs.map((sku) => ({ sku, prices: [] })),
    multivariants: {
      attributes: { names },
      component_rendering_rule: rules,
      render_rule,
      variants_structure: { combinations },
    },
  };
}

const both = productWith(
  ['Merah M', 'Merah L', 'Biru S', 'Biru M'],
  {
    'color~Merah': { active: true, next_sequence: ['size~M', 'size~L'] },
    'color~Biru': { next_sequence: ['size~S', 'size~M'] },
    'size~S': { active: true },
    'size~M': { active: true },
    'size~L': { active: true },
    'size~XL': { active: false },
  },
  { 'color~Biru': ['size~S', 'size~M'] },
);

test.each([
  ['another size of the colour', both, 'Merah M', 'size~L', 'Merah L'],
  ['another colour in the same size', both, 'Merah M', 'color~Biru', 'Biru M'],
  ['another colour without that size, in its first one', both, 'Merah L', 'color~Biru', 'Biru S'],
  ['colours alone', productWith(['Merah', 'Biru']), 'Merah', 'color~Biru', 'Biru'],
  ['sizes alone', productWith(['- M', '- L']), '- M', 'size~L', '- L'],
  [
    'a colour whose first size does not exist',
    productWith(['Merah M', 'Biru L'], {}, { 'color~Biru': ['size~XL'] }),
    'Merah M',
    'color~Biru',
    undefined,
  ],
])('a tap leads to %s', (_name, product, from, tapped, expected) => {
  const variant = product.variants?.find(({ sku }) => sku === from) ?? null;
  expect(variantFor(product, choicesOf(product, variant), tapped)?.sku).toBe(expected);
});

test.each([
  [both, ['color~Merah'], 'size~L', true],
  [both, ['color~Merah'], 'size~S', false],
  [both, ['color~Merah'], 'size~XL', false],
  [both, [], 'size~M', false],
  [productWith(['- M'], { 'size~M': { active: true } }), [], 'size~M', true],
])('a size is offered where the colour has it (%#)', (product, chosen, size, expected) => {
  expect(isSizeOffered(product.multivariants ?? {}, chosen, size)).toBe(expected);
});
