import { Suspense } from 'react';
import OwnPart from '@/components/account/OwnPart';
import { lazyExtra } from '@/kit/loading/lazyExtra';
import Section from '@/kit/section/Section';
import { useSectionData } from '@/kit/section/useSectionData';
import { showToast } from '@/kit/toast/toasts';
import { requests } from '@/shop/requests';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReviewHandlerActions from '@/store/reviewHandler';
import ReminderCard from './ReminderCard';

const ReviewRatingModal = lazyExtra(() => import('@/components/reviews/dialog/ReviewRatingModal'));

/** The newest purchase that waits for its review. */
function NextReview() {
  const { data } = useSectionData(requests.getPurchasesToReview, [0, 1, 0], {
    isPulled: true,
  });
  const group = data?.reviews[0];
  const product = group?.review_products[0];
  const dispatch = useAppDispatch();
  const task = useAppSelector(({ reviewHandler }) => reviewHandler.reviewModalData);

  return (
    <>
      {group && product && (
        <Section title="Bagaimana Produk Ini?">
          <ReminderCard
            product={product}
            onStars={(rating) =>
              dispatch(
                ReviewHandlerActions.insertReviewModalData({
                  product,
                  reviewed: 0,
                  service: group.review_service,
                  storeName: group.store_name,
                  rating,
                }),
              )
            }
          />
        </Section>
      )}
      {task && (
        <Suspense>
          <ReviewRatingModal
            task={task}
            onClosed={() => dispatch(ReviewHandlerActions.resetReviewModalData())}
            onSaved={showToast}
          />
        </Suspense>
      )}
    </>
  );
}

/** Asks a customer to review what has been delivered. */
export default function ReviewReminder() {
  return (
    <OwnPart>
      <NextReview />
    </OwnPart>
  );
}
