import { type ComponentProps, useState } from 'react';
import type ProductCardList from '@/components/productCard/row/ProductCardList';
import { useWishes } from '@/components/productCard/wishlist/useWishes';
import ListFoot from '@/kit/list/ListFoot';
import { type ViewableItems, visibleRangeOf } from '@/kit/list/visibleRangeOf';
import SeenOrWishedProducts from './SeenOrWishedProducts';

interface Props extends ComponentProps<typeof ProductCardList> {
  isShown: boolean;
}

/** The customer's wishlist. Its first page loads before the tab is opened. */
export default function WishTab({ isShown, ...list }: Props) {
  const { entries, fetching, isComplete, error, more, reportVisible, takeAway } = useWishes();
  const [onSight] = useState(() => (info: ViewableItems) => reportVisible(visibleRangeOf(info)));
  if (!isShown) return null;
  return (
    <SeenOrWishedProducts
      {...list}
      isWishes
      onUnwish={takeAway}
      name="Wishlist"
      products={entries.length || isComplete ? entries : null}
      hasFailed={Boolean(error)}
      onRetry={more}
      onEnd={error ? undefined : more}
      onSight={onSight}
      end={<ListFoot fetching={fetching} hasFailed={Boolean(error)} onRetry={more} />}
    />
  );
}
