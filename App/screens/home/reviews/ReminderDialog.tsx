import { Suspense } from 'react';
import { lazyExtra } from '@/kit/loading/lazyExtra';
import { showToast } from '@/kit/toast/toasts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReviewHandlerActions from '@/store/reviewHandler';

const ReviewRatingModal = lazyExtra(() => import('@/components/reviews/dialog/ReviewRatingModal'));

/** The review that was begun on the home tab, wherever that is scrolled to. */
export default function ReminderDialog() {
  const dispatch = useAppDispatch();
  const task = useAppSelector(({ reviewHandler }) => reviewHandler.reviewModalData);
  return (
    <Suspense>
      {task && (
        <ReviewRatingModal
          task={task}
          onClosed={() => dispatch(ReviewHandlerActions.resetReviewModalData())}
          onSaved={showToast}
        />
      )}
    </Suspense>
  );
}
