import { StyleSheet, View } from 'react-native';
import { skuOf } from '@/components/productCard/facts';
import ProductGrid from '@/components/productCard/grid/ProductGrid';
import ProductGridPlaceholder from '@/components/productCard/grid/ProductGridPlaceholder';
import ProductCard from '@/components/productCard/ProductCard';
import { useWishes } from '@/components/productCard/wishlist/useWishes';
import ListFoot from '@/kit/list/ListFoot';
import EmptyView from '@/kit/page/EmptyView';
import FailureView from '@/kit/page/FailureView';
import { Navigate } from '@/navigation/NavigationService';
import { space } from '@/theme';

interface Props {
  /** Gets the message for the shopper after a wish was removed. */
  onMessage: (message: string) => void;
}

const itmData = { itm_source: 'wishlist-page', itm_campaign: 'wishlist' };

const heart = require('@/assets/images/domvela/warning_wishlist_result.webp');

/** The wishes of a customer. */
export default function WishlistProducts({ onMessage }: Props) {
  const { entries, fetching, isComplete, error, more, refresh, reportVisible, takeAway } =
    useWishes();
  if (!entries.length) {
    if (error) return <FailureView error={error} onRetry={more} />;
    if (!isComplete)
      return (
        <>
          {belowBar}
          <ProductGridPlaceholder />
        </>
      );
    return (
      <EmptyView
        picture={heart}
        title="Wishlist Anda masih kosong"
        text="Ketuk hati pada produk yang Anda suka untuk menyimpannya di sini."
        action={{ title: 'Mulai Belanja', onPress: () => Navigate('Home') }}
      />
    );
  }
  return (
    <ProductGrid
      rows={entries}
      keyOf={skuOf}
      onEnd={more}
      onSight={reportVisible}
      onRefresh={refresh}
      header={belowBar}
      footer={<ListFoot fetching={fetching} hasFailed={Boolean(error)} onRetry={more} />}
    >
      {(item) => (
        <ProductCard
          isWish
          isWishlist
          itemData={item}
          itmData={itmData}
          wishlistRequest={onMessage}
          onUnwish={takeAway}
          style={styles.card}
        />
      )}
    </ProductGrid>
  );
}

const styles = StyleSheet.create({
  belowBar: { height: space.md },
  card: { alignSelf: 'center', maxWidth: '100%' },
});

const belowBar = <View style={styles.belowBar} />;
