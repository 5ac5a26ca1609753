import type { Multivariants, ProductVariant, VariantChoice } from '@/types/product';
import type { Colour } from './colours';

export interface Option {
  colour: Colour;
  size?: string;
}

const colourChoice = ({ colour }: Option): VariantChoice => `color~${colour.name}`;
const sizeChoice = ({ size }: Option): VariantChoice => `size~${size}`;

const unique = <Entry>(entries: Entry[]): Entry[] => [...new Set(entries)];

/** All colours and sizes, and which of them can be combined. The first variant is selected. */
export function multivariantsOf(options: Option[]): Multivariants {
  const colourNames = unique(options.map(({ colour }) => colour.name));
  const sizes = unique(options.flatMap(({ size }) => size ?? []));
  const names = [
    ...(colourNames.length > 1 || !sizes.length ? ['color'] : []),
    ...(sizes.length ? ['size'] : []),
  ];
  const withColour = names.includes('color');
  const sizesOf = (name: string) =>
    options.filter(({ colour, size }) => colour.name === name && size).map(sizeChoice);
  const [selectedOption] = options;

  const rules: NonNullable<Multivariants['component_rendering_rule']> = {};
  for (const option of options) {
    if (withColour)
      rules[colourChoice(option)] = {
        active: option.colour === selectedOption?.colour,
        selected: option.colour === selectedOption?.colour,
        next_sequence: sizesOf(option.colour.name),
      };
    if (option.size)
      rules[sizeChoice(option)] = { active: true, selected: option.size === selectedOption?.size };
  }

  return {
    attributes: {
      names,
      // Cards show the first colour, also where there is no other to choose.
      possible_combinations: { color: colourNames, ...(sizes.length && { size: sizes }) },
      extra_information: Object.fromEntries(
        options.map((option) => [colourChoice(option), option.colour.value]),
      ),
      top: true,
    },
    component_rendering_rule: rules,
    render_rule: withColour
      ? Object.fromEntries(
          options.map((option) => [colourChoice(option), sizesOf(option.colour.name)]),
        )
      : {},
    variants_structure: {
      combinations: options.map((option) => [
        ...(withColour ? [colourChoice(option)] : []),
        ...(option.size ? [sizeChoice(option)] : []),
      ]),
    },
    default_selected_sku_index: 0,
  };
}

export const attributesOf = ({ colour, size }: Option): ProductVariant['attributes'] => [
  {
    attribute_id: 195,
    attribute_name: 'color',
    attribute_label: 'Warna',
    attribute_option: { option_value: colour.name },
  },
  ...(size
    ? [
        {
          attribute_id: 196,
          attribute_name: 'size',
          attribute_label: 'Ukuran',
          attribute_option: { option_value: size },
        },
      ]
    : []),
];
