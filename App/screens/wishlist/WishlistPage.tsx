import { useRef } from 'react';
import CustomerOnly from '@/components/account/CustomerOnly';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/components/kit/page/Page';
import type { SnackbarRef } from '@/components/kit/page/Snackbar';
import type { ScreenProps } from '@/navigation/params';
import WishlistProducts from './WishlistProducts';

const picture = require('@/assets/images/domvela/warning_wishlist_result.webp');

/** What the customer has marked with a heart. */
export default function WishlistPage({ navigation }: ScreenProps<'WishlistPage'>) {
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
      <CustomerOnly
        picture={picture}
        title="Simpan produk favorit Anda"
        text="Masuk untuk melihat wishlist Anda."
      >
        <WishlistProducts onMessage={(message) => messages.current?.call(message)} />
      </CustomerOnly>
    </Page>
  );
}
