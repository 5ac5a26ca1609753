import { useEffect, useState } from 'react';
import CustomerOnly from '@/components/account/CustomerOnly';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import { AskToSignIn } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { useAppSelector } from '@/store/hooks';
import CustomerReviews from './CustomerReviews';

/** The customer's purchases: those with a review, and those that still wait for one. */
export default function ReviewRatingPage({
  navigation,
  route,
}: ScreenProps<'ReviewRatingPage' | 'ReviewDetailPage'>) {
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const { snackbar, tell } = useMessages();
  const [isGuest] = useState(!isSignedIn);
  useEffect(() => {
    if (isGuest) AskToSignIn();
  }, [isGuest]);

  return (
    <Page snackbar={snackbar} header={<HeaderComponent back navigation={navigation} />}>
      <CustomerOnly
        title="Ulas produk yang Anda beli"
        text="Masuk untuk memberi dan melihat ulasan Anda."
      >
        <CustomerReviews
          selectedTab={route.params?.selectedTab}
          onSaved={(message) => tell(message, 'success', 2500)}
        />
      </CustomerOnly>
    </Page>
  );
}
