import type { ScreenProps } from '@/navigation/params';
import RatingPage from './RatingPage';

/** A link may bring another purchase while this one's page is open: that begins anew. */
export default function CustomerReviewPage(props: ScreenProps<'CustomerReviewPage'>) {
  return <RatingPage key={props.route.params?.notrans} {...props} />;
}
