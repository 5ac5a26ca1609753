import { Suspense } from 'react';
import { lazyExtra } from '@/kit/loading/lazyExtra';
import { showToast } from '@/kit/toast/toasts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReviewHandlerActions from '@/store/reviewHandler';

const ReviewRatingModal = lazyExtra(() => import('@/components/reviews/dialog/ReviewRatingModal'));

/** The dialog for a review begun on the home tab. It shows wherever the tab is scrolled to. */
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
