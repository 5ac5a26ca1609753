import Button from '@/kit/controls/Button';
import { Navigate } from '@/navigation/NavigationService';
import { eventType, trackMixpanel } from '@/shop/analytics';

interface Props {
  /** 2: all products are reviewed, and the reviews can be changed. */
  reviewStatus?: number;
  event: 'BERI_ULASAN' | 'PERBARUI_ULASAN';
  location: string;
  /** Of the order's products, for analytics. */
  skus?: string[];
  names?: string[];
}

const joinTexts = (texts?: string[]) => texts?.join(',') || 'none';

/** Opens the reviews: the products that wait for one, or those already reviewed. */
export default function ReviewButton({ reviewStatus, event, location, skus, names }: Props) {
  const isReviewed = reviewStatus === 2;
  const review = () => {
    trackMixpanel(eventType[event], {
      Location: location,
      'Item ID': joinTexts(skus),
      'Item Name': joinTexts(names),
    });
    Navigate('ReviewRatingPage', { selectedTab: isReviewed ? 'History' : 'Product' });
  };
  return (
    <Button
      small
      kind="outlined"
      title={isReviewed ? 'Perbarui Ulasan' : 'Beri Ulasan'}
      onPress={review}
    />
  );
}
