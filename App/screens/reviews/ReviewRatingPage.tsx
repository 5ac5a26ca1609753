import { useEffect, useRef, useState } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import EmptyView from '@/components/kit/page/EmptyView';
import Page from '@/components/kit/page/Page';
import type { SnackbarRef } from '@/components/kit/page/Snackbar';
import { AskToSignIn } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { useAppSelector } from '@/store/hooks';
import CustomerReviews from './CustomerReviews';

/** What a customer has reviewed, and what still waits for it. */
export default function ReviewRatingPage({ navigation, route }: ScreenProps<'ReviewRatingPage'>) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const messages = useRef<SnackbarRef>(null);
  const [isGuest] = useState(!customerId);
  useEffect(() => {
    if (isGuest) AskToSignIn();
  }, [isGuest]);

  return (
    <Page
      snackbar={messages}
      header={<HeaderComponent back pageName="Nilai & Ulasan" navigation={navigation} />}
    >
      {customerId ? (
        <CustomerReviews
          key={`${customerId} ${route.params?.selectedTab}`}
          selectedTab={route.params?.selectedTab}
          onSaved={(message) => messages.current?.call(message, 'success', 2500)}
        />
      ) : (
        <EmptyView
          title="Ulas produk yang Anda beli"
          text="Masuk untuk memberi dan melihat ulasan Anda."
          action={{ title: 'Masuk', onPress: AskToSignIn }}
        />
      )}
    </Page>
  );
}
