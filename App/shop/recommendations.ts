import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import type { ProductListItem } from '@/types/product';
import type {
  RecommendationAnswer,
  RecommendationQuery,
  RecommendedItem,
} from '@/types/recommendation';

/** Without an answer nothing is recommended: no page shows that as a failure. */
const ask = async (query: RecommendationQuery): Promise<Partial<RecommendationAnswer>> =>
  (await send(requests.getRecommendations, query)).data?.data ?? {};

/** What the service recommends to a customer, or to a guest, on a page. */
export const vueAiRecommendation = (
  customerId: RecommendationQuery['user_id'],
  pageType: RecommendationQuery['page_type'],
) => ask({ user_id: customerId, page_type: pageType });

interface ListQuery {
  userId?: RecommendationQuery['user_id'];
  /** "pcp-category-bu" for what goes with a category, "pcp-search" for what a keyword finds. */
  pageTypeRecom: 'pcp-category-bu' | 'pcp-search';
  data: NonNullable<RecommendationQuery['data']>;
}

/** What goes with a product list. */
export const pcpRecommendation = ({ userId, pageTypeRecom, data }: ListQuery) =>
  ask({ user_id: userId, page_type: pageTypeRecom, data });

/** A recommended item as the product cards know a product. */
export const objectHelper = ({ strategy_id: _, ...product }: RecommendedItem): ProductListItem =>
  product;
