import type { ScreenProps } from '@/navigation/params';
import RatingPage from './RatingPage';

/** The page starts again when it is opened for another purchase. */
export default function CustomerReviewPage(props: ScreenProps<'CustomerReviewPage'>) {
  return <RatingPage key={props.route.params?.notrans} {...props} />;
}
