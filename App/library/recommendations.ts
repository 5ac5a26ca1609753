import type { PageTypeVue } from '@/library/analytics';
import type {
  RecommendationAnswer,
  RecommendationModule,
  RecommendationQuery,
  VariantRecommendationData,
} from '@/types/recommendation';
import { succeeded } from './http/outcome';
import { requests } from './http/requests';
import { send } from './http/send';

/** Without an answer nothing is recommended; it is no fault that a shopper should hear of. */
async function ask(query: RecommendationQuery): Promise<RecommendationAnswer | null> {
  const response = await send(requests.getRecommendations, query);
  return succeeded(response) ? (response.data?.data ?? null) : null;
}

export const vueAiRecommendation = (userId: number | string | undefined, pageType: PageTypeVue) =>
  ask({ user_id: userId, page_type: pageType });

interface ListQuery {
  userId?: number | string;
  pageTypeRecom: 'pcp-category-bu' | 'pcp-search';
  data: RecommendationQuery['data'];
}

/** What goes with a product list. */
export const pcpRecommendation = ({ userId, pageTypeRecom, data }: ListQuery) =>
  ask({ user_id: userId, page_type: pageTypeRecom, data });

/** What a row of recommended products is made of. */
export interface RecommendedRow {
  recommendationRes: RecommendationModule;
  productRecommendation: RecommendationModule['data'];
  variantRecommendationData: VariantRecommendationData;
}

/** The first module with the word in its name: "recommend", "compliment" or "search". */
export function recommendedRow(
  answer: RecommendationAnswer | null,
  word: string,
  place: Pick<VariantRecommendationData, 'from' | 'types' | 'referrerPage'>,
): RecommendedRow | null {
  const module = answer?.data_module?.find(({ module_name }) =>
    module_name?.toLowerCase().includes(word),
  );
  if (!module) return null;
  return {
    recommendationRes: module,
    productRecommendation: module.data ?? [],
    variantRecommendationData: {
      ...place,
      variation: 'Vue',
      moduleName: module.module_name ?? '',
      moduleId: module.module_id ?? '',
      journeyMetadata: answer?._journey_metadata ?? {},
    },
  };
}
