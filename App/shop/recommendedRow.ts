import type { RecommendationModule, RecommendationOrigin } from '@/types/recommendation';
import { pcpRecommendation } from './recommendations';

/** Recommended products, with the data that their row and cards report to analytics. */
export interface RecommendedRow {
  recommendationRes: RecommendationModule;
  productRecommendation: RecommendationModule['data'];
  variantRecommendationData: RecommendationOrigin;
}

/** The first recommended row whose name holds the word; null when there is none. */
export async function askForRow(
  query: Parameters<typeof pcpRecommendation>[0],
  word: string,
  origin: RecommendationOrigin,
): Promise<RecommendedRow | null> {
  const { data_module = [], _journey_metadata = {} } = await pcpRecommendation(query);
  const row = data_module.find(({ module_name }) => module_name?.toLowerCase().includes(word));
  return row
    ? {
        recommendationRes: row,
        productRecommendation: row.data ?? [],
        variantRecommendationData: {
          variation: 'Vue',
          ...origin,
          moduleId: row.module_id ?? '',
          moduleName: row.module_name ?? '',
          journeyMetadata: _journey_metadata,
        },
      }
    : null;
}
