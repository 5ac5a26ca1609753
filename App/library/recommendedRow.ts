import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import type {
  RecommendationModule,
  RecommendationQuery,
  VariantRecommendationData,
} from '@/types/recommendation';

/** Recommended products with what their row and their cards tell about them. */
export interface RecommendedRow {
  recommendationRes: RecommendationModule;
  productRecommendation: RecommendationModule['data'];
  variantRecommendationData: VariantRecommendationData;
}

/** The first answer to the query whose name holds the word; nothing when there is none. */
export async function askForRow(
  query: RecommendationQuery,
  word: string,
  place: VariantRecommendationData,
): Promise<RecommendedRow | null> {
  const response = await send(requests.getRecommendations, query);
  const { data_module = [], _journey_metadata = {} } = response.data?.data ?? {};
  const found = data_module.find(({ module_name }) => module_name?.toLowerCase().includes(word));
  return found
    ? {
        recommendationRes: found,
        productRecommendation: found.data ?? [],
        variantRecommendationData: {
          variation: 'Vue',
          ...place,
          moduleId: found.module_id ?? '',
          moduleName: found.module_name ?? '',
          journeyMetadata: _journey_metadata,
        },
      }
    : null;
}
