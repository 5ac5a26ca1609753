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

const sofa = productWith(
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
  ['another size of the colour', sofa, 'Merah M', 'size~L', 'Merah L'],
  ['another colour in the same size', sofa, 'Merah M', 'color~Biru', 'Biru M'],
  ['another colour without that size, in its first one', sofa, 'Merah L', 'color~Biru', 'Biru S'],
  ['colours alone', productWith(['Merah', 'Biru']), 'Merah', 'color~Biru', 'Biru'],
  ['sizes alone', productWith(['- M', '- L']), '- M', 'size~L', '- L'],
  [
    'a colour whose first size does not exist',
    productWith(['Merah M', 'Biru L'], {}, { 'color~Biru': ['size~XL'] }),
    'Merah M',
    'color~Biru',
    undefined,
  ],
])('a tap leads to %s', (_name, product, fromSku, tappedChoice, expected) => {
  const variant = product.variants?.find(({ sku }) => sku === fromSku) ?? null;
  expect(variantFor(product, choicesOf(product, variant), tappedChoice)?.sku).toBe(expected);
});

test.each([
  [sofa, ['color~Merah'], 'size~L', true],
  [sofa, ['color~Merah'], 'size~S', false],
  [sofa, ['color~Merah'], 'size~XL', false],
  [sofa, [], 'size~M', false],
  [productWith(['- M'], { 'size~M': { active: true } }), [], 'size~M', true],
])('a size is offered where the colour has it (%#)', (product, choices, size, expected) => {
  expect(isSizeOffered(product.multivariants ?? {}, choices, size)).toBe(expected);
});
