import { send } from '@/http/send';
import { usePages } from '@/http/usePages';
import { requests } from '@/shop/requests';
import { skuOf } from '../facts';

const PAGE_SIZE = 24;

/** The wishlist page by page. */
export function useWishes() {
  return usePages({
    ask: (_, from) => send(requests.getWishlist, from, PAGE_SIZE),
    entriesOf: (answer) => answer?.items,
    keyOf: skuOf,
  });
}
