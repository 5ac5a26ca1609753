import { successWith } from '@/http/outcome';
import { keptValues } from '@/store/kept';
import ProductLastSeenActions from '@/store/productLastSeen';
import type { Product, ProductListItem } from '@/types/product';
import { baseListen } from './workers';

/** The phone remembers which products were seen; the back end knows what they cost today. */
const { lastSeen } = keptValues;
const KEPT = 12;

const remember = ({ url_key }: Product | ProductListItem) =>
  lastSeen.change((seenKeys) => [...new Set([url_key, ...(seenKeys ?? [])])].slice(0, KEPT));

export const productLastSeenWatchers = [
  baseListen(
    [
      ProductLastSeenActions.productLastSeenRequest,
      ProductLastSeenActions.productLastSeenUpdateRequest,
    ],
    {
      ask: async (api, request) => {
        const keys = await ('item' in request ? remember(request.item) : lastSeen.read());
        return keys?.length ? api.getLastSeenProducts(keys) : successWith<ProductListItem[]>([]);
      },
      success: ProductLastSeenActions.productLastSeenSuccess,
      failure: ProductLastSeenActions.productLastSeenFailure,
      isRetried: true,
    },
  ),
];
