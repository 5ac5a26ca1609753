import CustomerOnly from '@/components/account/CustomerOnly';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import WishlistProducts from './WishlistProducts';

const picture = require('@/assets/images/domvela/warning_wishlist_result.webp');

/** What the customer has marked with a heart. */
export default function WishlistPage({ navigation }: ScreenProps<'WishlistPage'>) {
  const { snackbar, tell } = useMessages();
  return (
    <Page
      snackbar={snackbar}
      header={<HeaderComponent back cartIcon pageType="wishlist" navigation={navigation} />}
    >
      <CustomerOnly
        picture={picture}
        title="Simpan produk favorit Anda"
        text="Masuk untuk melihat wishlist Anda."
      >
        <WishlistProducts onMessage={tell} />
      </CustomerOnly>
    </Page>
  );
}
