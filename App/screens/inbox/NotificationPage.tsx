import HeaderComponent from '@/components/header/HeaderComponent';
import EmptyView from '@/components/kit/page/EmptyView';
import Page from '@/components/kit/page/Page';
import PagedList from '@/components/kit/page/PagedList';
import { AskToSignIn } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { useAppSelector } from '@/store/hooks';
import MessageRow from './MessageRow';
import { keyOf, useInbox } from './useInbox';

const picture = require('@/assets/images/domvela/notification.webp');

function Inbox() {
  const inbox = useInbox();
  return (
    <PagedList
      pages={inbox}
      keyOf={keyOf}
      empty={<EmptyView picture={picture} text="Anda belum memiliki notifikasi." />}
    >
      {(message) => <MessageRow message={message} />}
    </PagedList>
  );
}

/** What the shop has written to the customer. */
export default function NotificationPage({ navigation }: ScreenProps<'NotificationPage'>) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  return (
    <Page header={<HeaderComponent back navigation={navigation} pageName="Notifikasi" />}>
      {customerId ? (
        <Inbox key={customerId} />
      ) : (
        <EmptyView
          picture={picture}
          text="Masuk untuk membaca notifikasi Anda."
          action={{ title: 'Masuk', onPress: AskToSignIn }}
        />
      )}
    </Page>
  );
}
