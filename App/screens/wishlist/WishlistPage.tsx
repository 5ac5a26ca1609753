import { useRef } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import EmptyView from '@/components/kit/page/EmptyView';
import Page from '@/components/kit/page/Page';
import type { SnackbarRef } from '@/components/kit/page/Snackbar';
import { AskToSignIn } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { useAppSelector } from '@/store/hooks';
import WishlistProducts from './WishlistProducts';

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
        <WishlistProducts
          key={customerId}
          onMessage={(message) => messages.current?.call(message)}
        />
      ) : (
        <EmptyView
          picture={picture}
          title="Simpan produk favorit Anda"
          text="Masuk untuk melihat wishlist Anda."
          action={{ title: 'Masuk', onPress: AskToSignIn }}
        />
      )}
    </Page>
  );
}
