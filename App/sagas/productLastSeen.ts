import { successWith } from '@/http/outcome';
import { keptValues } from '@/store/kept';
import ProductLastSeenActions from '@/store/productLastSeen';
import type { ProductListItem } from '@/types/product';
import type { GuestClient } from './ApiClient';
import { serveChange } from './workers';

/** The phone remembers which products were seen; the back end knows what they cost today. */
const { lastSeen } = keptValues;
const KEPT = 12;

const productsOf = async (api: GuestClient, keys: string[]) =>
  keys.length ? api.getLastSeenProducts(keys) : successWith<ProductListItem[]>([]);

export const productLastSeenWatchers = [
  serveChange(ProductLastSeenActions.productLastSeenRequest, {
    ask: async (api) => productsOf(api, (await lastSeen.read()) ?? []),
    success: ProductLastSeenActions.productLastSeenSuccess,
    failure: ProductLastSeenActions.productLastSeenFailure,
  }),
  serveChange(ProductLastSeenActions.productLastSeenUpdateRequest, {
    ask: async (api, { item }) => {
      const keys = await lastSeen.change((seenKeys) =>
        [...new Set([item.url_key, ...(seenKeys ?? [])])].slice(0, KEPT),
      );
      return productsOf(api, keys);
    },
    success: ProductLastSeenActions.productLastSeenSuccess,
    failure: ProductLastSeenActions.productLastSeenFailure,
  }),
];
