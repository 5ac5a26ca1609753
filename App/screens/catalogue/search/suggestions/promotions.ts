import { type CustomValues, NamedPromotion } from '@/types/content';
import { list, read } from '@/types/readers';

const namedPromotions = list(NamedPromotion);

/** The promotions of a list that the back end keeps as one JSON text. */
export function promotionsOf(values?: Partial<CustomValues> | null): NamedPromotion[] {
  try {
    return read(namedPromotions, JSON.parse(values?.value_list ?? '[]')) ?? [];
  } catch {
    return [];
  }
}
