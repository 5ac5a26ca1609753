import { answered } from '@/http/outcome';
import { keptValues } from '@/store/kept';
import ProductLastSeenActions from '@/store/productLastSeen';
import type { ProductListItem } from '@/types/product';
import type { GuestClient } from './ApiClient';
import { baseListenInOrder, write } from './workers';

/** The phone remembers which products were seen; the back end knows what they cost today. */
const { lastSeen } = keptValues;
const KEPT = 12;

const seenKeys = async () => (await lastSeen.read()) ?? [];

const productsOf = async (api: GuestClient, keys: string[]) =>
  keys.length ? api.getLastSeenProducts(keys) : answered<ProductListItem[]>([]);

export const productLastSeenWatchers = [
  baseListenInOrder([
    write(ProductLastSeenActions.productLastSeenRequest, {
      ask: async (api) => productsOf(api, await seenKeys()),
      success: ProductLastSeenActions.productLastSeenSuccess,
      failure: ProductLastSeenActions.productLastSeenFailure,
    }),
    write(ProductLastSeenActions.productLastSeenUpdateRequest, {
      ask: async (api, { item }) => {
        const keys = [...new Set([item.url_key, ...(await seenKeys())])].slice(0, KEPT);
        await lastSeen.write(keys);
        return productsOf(api, keys);
      },
      success: ProductLastSeenActions.productLastSeenSuccess,
      failure: ProductLastSeenActions.productLastSeenFailure,
    }),
  ]),
];
