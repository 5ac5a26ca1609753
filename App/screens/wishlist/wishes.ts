import { skuOf } from '@/components/productCard/facts';
import { createNewest } from '@/library/http/newest';
import { failureText, succeeded } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import type { ProductListItem } from '@/types/product';

export interface Wishes {
  items: ProductListItem[];
  isFetching: boolean;
  /** All of them are here. */
  isComplete: boolean;
  /** Why the last request failed, in words for the shopper. */
  error: string;
}

export const noWishes: Wishes = { items: [], isFetching: false, isComplete: false, error: '' };

const PAGE = 24;

/** Loads the wishlist page by page; only the answer to the newest request counts. */
export function createWishes(show: (wishes: Wishes) => void) {
  let wishes = noWishes;
  const newest = createNewest();

  const change = (changes: Partial<Wishes>) => {
    wishes = { ...wishes, ...changes };
    show(wishes);
  };

  async function ask(from: number) {
    change({ isFetching: true, error: '' });
    const response = await newest.answer(send(requests.getWishlist, from, PAGE));
    if (!response) return;
    if (!succeeded(response)) {
      change({ isFetching: false, error: failureText(response) });
      return;
    }
    const known = new Map((from ? wishes.items : []).map((item) => [skuOf(item), item]));
    const { size } = known;
    for (const item of response.data?.data?.items ?? []) known.set(skuOf(item), item);
    change({
      isFetching: false,
      isComplete: known.size === size,
      items: [...known.values()],
    });
  }

  return {
    /** The next page, or the one that has failed. */
    async more() {
      if (!wishes.isFetching && !wishes.isComplete) await ask(wishes.items.length);
    },
    refresh: () => ask(0),
  };
}
