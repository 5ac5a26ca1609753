import ProductRecommendation from '@/components/productPage/recommendations/ProductRecommendation';
import type { RecommendedRow } from '@/shop/recommendedRow';

type RowProps = Parameters<typeof ProductRecommendation>[0];

interface Props
  extends Pick<
    RowProps,
    'from' | 'types' | 'title' | 'campaign' | 'keyword' | 'device' | 'referrerPage'
  > {
  /** The component renders nothing while this is null. */
  row: RecommendedRow | null;
  /** Gets the message for the shopper after a change of the wishlist. */
  onWish: (message?: string) => void;
}

/** The row of recommended products above a list. */
export default function RecommendedProducts({ row, onWish, ...rowProps }: Props) {
  if (!row) return null;
  return (
    <ProductRecommendation
      {...row}
      {...rowProps}
      scrollHorizontal
      noWishlist={false}
      replaceNavigation={false}
      callSnackbarWithAction={onWish}
    />
  );
}
