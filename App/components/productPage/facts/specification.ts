import { decimal } from '@/basics/format';
import type { Product, ProductAttribute, ProductVariant, Warranty } from '@/types/product';

const COLOUR = 195;

/** Attributes with this id or a lower one are shown elsewhere on the page. */
const LAST_SHOWN_ELSEWHERE = 397;

export interface Fact {
  label: string;
  value: string;
}

/** The warranty texts are fields of the product or of its `warranty` record. */
const warrantyOf = (product: Partial<Product>): Warranty =>
  product.warranty && typeof product.warranty === 'object' ? product.warranty : product;

/** The facts about a product that take only a word or two. */
export function factsOf(
  product: Partial<Product>,
  variant: Partial<ProductVariant> | null,
  hideWeight?: boolean,
): Fact[] {
  const [attribute] = variant?.attributes ?? [];
  const { weight, product_length, product_width, product_height } = product;
  const { warranty_unit, warranty_part, warranty_services } = warrantyOf(product);
  const period = (text?: string) => (text === 'No period' ? '' : text);
  const facts: [label: string, value: string | false | 0 | undefined][] = [
    ['SKU', variant?.sku],
    [
      'Warna',
      attribute?.attribute_id === COLOUR && (attribute.attribute_option?.option_value || '-'),
    ],
    ['Nama Komoditas', variant?.attribute_sap?.name_sap],
    ['Berat', !hideWeight && weight && `${decimal(weight)} kg`],
    [
      'Dimensi',
      product_height &&
        product_length &&
        product_width &&
        `${[product_length, product_width, product_height].map(decimal).join(' x ')} cm`,
    ],
    ['Warranty Unit', period(warranty_unit)],
    ['Warranty Part', period(warranty_part)],
    ['Warranty Service', period(warranty_services)],
  ];
  return facts.flatMap(([label, value]) => (value ? { label, value } : []));
}

function lineOf(attribute: ProductAttribute): string | null {
  const { attribute_id = 0, attribute_label, attribute_type = '' } = attribute;
  const value = attribute.attribute_value?.trim();
  if (attribute_id <= LAST_SHOWN_ELSEWHERE || !attribute_label) return null;
  if (!value || value === '-') return null;
  if (['boolean', 'bolean'].includes(attribute_type))
    return `${attribute_label} : ${value === 'false' ? 'tidak' : 'ya'}`;
  if (attribute_type !== 'short_text' || value === '0') return null;
  const unit = attribute.attribute_unit_option?.unit_option_value ?? '';
  return `${attribute_label}: ${value} ${unit}`.trim();
}

/** What "Selengkapnya" adds to the specification, as HTML. */
export const furtherLines = ({ additional_attributes, attributes }: Partial<Product>): string =>
  [...(additional_attributes ?? []), ...(attributes ?? []).map(lineOf)]
    .filter(Boolean)
    .map((line) => `<li>${line}</li>`)
    .join('');

export const asList = (html: string): string => (html.includes('<ul') ? html : `<ul>${html}</ul>`);
