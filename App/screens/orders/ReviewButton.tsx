import Button from '@/components/kit/controls/Button';
import { eventType, trackMixpanel } from '@/library/analytics';
import { Navigate } from '@/navigation/NavigationService';

interface Props {
  /** 2: all is reviewed; the reviews can be changed. */
  reviewStatus?: number;
  event: 'BERI_ULASAN' | 'PERBARUI_ULASAN';
  location: string;
  /** Those of the order's products. */
  skus?: string | string[];
  names?: string | string[];
}

const joined = (texts?: string | string[]) => [texts ?? []].flat().join(',') || 'none';

/** Leads to the reviews of what was ordered: those that are due, or those that were given. */
export default function ReviewButton({ reviewStatus, event, location, skus, names }: Props) {
  const isReviewed = reviewStatus === 2;
  const review = () => {
    trackMixpanel(eventType[event], {
      Location: location,
      'Item ID': joined(skus),
      'Item Name': joined(names),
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
