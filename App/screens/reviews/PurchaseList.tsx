import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { send } from '@/http/send';
import { usePages } from '@/http/usePages';
import PagedList from '@/kit/list/PagedList';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import EmptyView from '@/kit/page/EmptyView';
import { requests } from '@/shop/requests';
import { useAppDispatch } from '@/store/hooks';
import ReviewRatingActions from '@/store/reviewRating';
import { space } from '@/theme';
import type { ReviewTask } from '@/types/review';
import { groupKey } from './keys';
import StoreGroup from './StoreGroup';

interface Props {
  /** 0: the purchases that wait for a review, 1: those that have one. */
  reviewed: 0 | 1;
  onOpen: (task: ReviewTask) => void;
}

const PAGE_SIZE = 10;

const picture = require('@/assets/images/domvela/empty_order_result.webp');

/** A customer's purchases, by the store they came from. */
export default function PurchaseList({ reviewed, onOpen }: Props) {
  const dispatch = useAppDispatch();
  const pages = usePages({
    ask: (_, from) => send(requests.getPurchasesToReview, reviewed, PAGE_SIZE, from),
    entriesOf: (answer) => answer?.reviews,
    isLast: (answer, count) => count >= (answer?.total ?? 0),
    keyOf: groupKey,
  });
  const countWaiting = useCallback(() => {
    if (!reviewed) dispatch(ReviewRatingActions.fetchReviewRatingCountRequest());
  }, [dispatch, reviewed]);
  useEffect(countWaiting, [countWaiting]);
  const refresh = () => {
    countWaiting();
    return pages.refresh();
  };

  return (
    <PagedList
      pages={{ ...pages, refresh }}
      loading={<BlocksLoading height={160} style={styles.loading} />}
      empty={
        <EmptyView
          picture={picture}
          text={`Anda belum ada produk yang ${reviewed ? 'selesai direview' : 'bisa direview'} saat ini`}
        />
      }
    >
      {(group) => <StoreGroup group={group} reviewed={reviewed} onOpen={onOpen} />}
    </PagedList>
  );
}

const styles = StyleSheet.create({
  loading: { marginVertical: space.sm, marginHorizontal: space.lg },
});
