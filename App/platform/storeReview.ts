import * as Review from 'expo-store-review';
import type { StoreReview } from './deviceServices';

export const storeReview: StoreReview = {
  isAvailable: () => Review.isAvailableAsync().catch(() => false),
  request: () => Review.requestReview().catch(() => {}),
};
