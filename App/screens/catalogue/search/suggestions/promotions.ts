import type { ContentTarget, CustomValues } from '@/types/content';

export interface NamedPromotion extends ContentTarget {
  name: string;
}

const isNamed = (entry: unknown): entry is NamedPromotion =>
  typeof (entry as NamedPromotion | null)?.name === 'string';

/** The promotions of a list that the back end keeps as one JSON text. */
export function promotionsOf(values?: Partial<CustomValues> | null): NamedPromotion[] {
  try {
    const list: unknown = JSON.parse(values?.value_list ?? '[]');
    return Array.isArray(list) ? list.filter(isNamed) : [];
  } catch {
    return [];
  }
}
