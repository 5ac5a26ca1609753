import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import ListFoot from '@/components/catalogue/ListFoot';
import EmptyView from '@/components/EmptyView';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/components/Page';
import ProductCard from '@/components/product/ProductCard';
import ProductGrid from '@/components/product/ProductGrid';
import ProductGridPlaceholder from '@/components/product/ProductGridPlaceholder';
import type { SnackbarRef } from '@/components/Snackbar';
import { Navigate } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { useAppSelector } from '@/store/hooks';
import { useWishes } from './useWishes';
import { skuOf } from './wishes';

const itmData = { itm_source: 'wishlist-page', itm_campaign: 'wishlist' };

const offline = require('@/assets/images/offline.webp');
const picture = require('@/assets/images/domvela/warning_wishlist_result.webp');

/** What the customer has marked with a heart. */
export default function WishlistPage({ navigation }: ScreenProps<'WishlistPage'>) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const messages = useRef<SnackbarRef>(null);
  return (
    <Page
      snackbar={messages}
      header={
        <HeaderComponent
          back
          cartIcon
          pageName="Wishlist"
          pageType="wishlist"
          navigation={navigation}
        />
      }
    >
      {customerId ? (
        <Wishes key={customerId} onMessage={(message) => messages.current?.call(message)} />
      ) : (
        <EmptyView
          picture={picture}
          title="Simpan produk favorit Anda"
          text="Masuk untuk melihat wishlist Anda."
          action={{
            title: 'Masuk',
            onPress: () => Navigate('Profile', { from: 'WishlistPage' }),
          }}
        />
      )}
    </Page>
  );
}

function Wishes({ onMessage }: { onMessage: (message: string) => void }) {
  const { wishes, isFetching, isComplete, error, more, refresh } = useWishes();
  if (!wishes.length) {
    if (error)
      return (
        <EmptyView picture={offline} text={error} action={{ title: 'Coba Lagi', onPress: more }} />
      );
    if (!isComplete) return <ProductGridPlaceholder />;
    return (
      <EmptyView
        picture={picture}
        title="Wishlist Anda masih kosong"
        text="Ketuk hati pada produk yang Anda suka untuk menyimpannya di sini."
        action={{ title: 'Mulai Belanja', onPress: () => Navigate('Home') }}
      />
    );
  }
  return (
    <ProductGrid
      rows={wishes}
      keyOf={skuOf}
      onEnd={more}
      onRefresh={refresh}
      footer={<ListFoot isFetching={isFetching} hasFailed={Boolean(error)} onRetry={more} />}
    >
      {(item) => (
        <ProductCard
          isWishlist
          itemData={item}
          itmData={itmData}
          wishlistRequest={onMessage}
          style={styles.card}
        />
      )}
    </ProductGrid>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%' },
});
