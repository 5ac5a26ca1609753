import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  isAvailable: async () => false,
  request: async () => {},
};
