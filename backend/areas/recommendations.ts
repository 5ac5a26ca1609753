import type { RecommendationQuery } from '@/types/recommendation';
import type { Answers } from '../answer';
import { findProduct, pathTo, products, toListItem } from '../catalogue';
import { productsOf } from '../lists/categories';
import { findByKeyword } from '../lists/find';

const MAX_PRODUCTS = 12;

/** Products that go with a category: those of the other categories for the same room. */
function othersInRoom(urlPath: string) {
  const path = pathTo(`${urlPath}.html`);
  const room = path.at(-2) ?? path.at(-1);
  const ownProducts = new Set(productsOf(urlPath));
  return productsOf(room?.url_key ?? '').filter((product) => !ownProducts.has(product));
}

function chooseFor({ page_type, user_id, data = {} }: RecommendationQuery) {
  if (page_type === 'pcp-search')
    return { name: 'search', candidates: findByKeyword(data.keyword ?? '') };
  if (data.urlPath) return { name: 'compliment', candidates: othersInRoom(data.urlPath) };
  const category = findProduct(data.sku ?? '')
    ?.breadcrumb?.at(-1)
    ?.url_key?.replace('.html', '');
  if (category) return { name: 'recommend', candidates: othersInRoom(category) };
  const start = Number(user_id) || 0;
  return {
    name: 'recommend',
    candidates: products.filter((_, index) => (index + start) % 7 === 0),
  };
}

export const recommendationAnswers = {
  getRecommendations: ({ values: [query] }) => {
    const { name, candidates } = chooseFor(query);
    const step = Math.max(1, Math.floor(candidates.length / MAX_PRODUCTS));
    const data = candidates
      .filter(({ is_in_stock }, index) => is_in_stock && index % step === 0)
      .slice(0, MAX_PRODUCTS)
      .map((product) => ({ ...toListItem(product), strategy_id: `sample-${name}` }));
    return {
      data_module: data.length
        ? [{ module_name: `${name} for ${query.page_type}`, module_id: `module-${name}`, data }]
        : [],
      _journey_metadata: { journey: `sample-${query.page_type}` },
    };
  },
} satisfies Answers;
