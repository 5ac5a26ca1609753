import type { ReturnOrderItem } from '@/types/returns';

/** "Warna: Natural"; nothing when the back end doesn't say which variant it is. */
export function variantOf({ attributes }: Pick<ReturnOrderItem, 'attributes'>): string | undefined {
  try {
    const [first] = JSON.parse(attributes);
    const { attribute_label, attribute_value } = first;
    return attribute_label && attribute_value && `${attribute_label}: ${attribute_value}`;
  } catch {
    return undefined;
  }
}
