import type { StoreReview } from './deviceServices';

export const storeReview: StoreReview = {
  isAvailable: async () => false,
  request: async () => {},
};
