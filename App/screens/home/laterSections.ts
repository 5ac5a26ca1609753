import { lazyExtra } from '@/components/kit/loading/lazyExtra';

/** The home tab's sections below the first screen. Their code comes when they do. */
export const Events = lazyExtra(() => import('@/components/deals/Events'));
export const InspirationIdeas = lazyExtra(
  () => import('@/components/inspiration/InspirationIdeas'),
);
