import { StyleSheet, View } from 'react-native';
import { HeaderReviewLarge } from '@/components/styled';
import { usePages } from '@/http/usePages';
import PagedList from '@/kit/list/PagedList';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import { space } from '@/theme';
import type { ReviewFilter } from '@/types/review';
import HeaderComponent from '../../header/HeaderComponent';
import ReviewCard from '../ReviewCard';
import CustomerRatingChart from './CustomerRatingChart';
import ProductHead from './ProductHead';
import ReviewFilterField from './ReviewFilterField';
import type { ReviewedProduct } from './reviewedProduct';
import { reviewSource } from './reviewSource';

interface Props extends ReviewedProduct {
  filter: ReviewFilter;
  onFilter: (filter: ReviewFilter) => void;
  onClose: () => void;
}

/** The list of all reviews of a product. The product and its rating are shown above the list. */
export default function AllReviews({ filter, onFilter, onClose, ...product }: Props) {
  const { urlKey, rating } = product;
  const pages = usePages(reviewSource(urlKey, filter));
  const { snackbar, tell } = useMessages();
  return (
    <Page
      snackbar={snackbar}
      header={<HeaderComponent back leftAction={onClose} pageName="Ulasan" />}
    >
      <PagedList
        pages={pages}
        header={
          <View style={[styles.inset, styles.head]}>
            <ProductHead
              {...product}
              onClose={onClose}
              onFailure={(failure) => tell(failure, 'error')}
            />
            <CustomerRatingChart productRating={rating} />
            <ReviewFilterField
              filter={filter}
              counts={rating}
              onFilter={(newFilter) => {
                onFilter(newFilter);
                pages.restart(reviewSource(urlKey, newFilter));
              }}
            />
            <HeaderReviewLarge role="heading">Ulasan</HeaderReviewLarge>
          </View>
        }
        empty={<EmptyView text="Tidak ada Review" />}
      >
        {(review) => (
          <View style={styles.inset}>
            <ReviewCard data={review} />
          </View>
        )}
      </PagedList>
    </Page>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: space.lg },
  head: { gap: space.xl, paddingTop: space.sm },
});
