import Section from '@/kit/section/Section';
import { useSectionData } from '@/kit/section/useSectionData';
import { requests } from '@/shop/requests';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReviewHandlerActions from '@/store/reviewHandler';
import ReminderCard from './ReminderCard';

/** The newest purchase that waits for its review. */
function NextReview() {
  // Not reviewed yet, one purchase, from the first.
  const { data } = useSectionData(requests.getPurchasesToReview, [0, 1, 0], {
    isPulled: true,
  });
  const group = data?.reviews[0];
  const product = group?.review_products[0];
  const dispatch = useAppDispatch();
  if (!group || !product) return null;
  return (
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
  );
}

/** Asks a customer to review what has been delivered. */
export default function ReviewReminder() {
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  return isSignedIn && <NextReview />;
}
