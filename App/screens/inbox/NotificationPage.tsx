import { StyleSheet } from 'react-native';
import CustomerOnly from '@/components/account/CustomerOnly';
import HeaderComponent from '@/components/header/HeaderComponent';
import PagedList from '@/kit/list/PagedList';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { space } from '@/theme';
import MessageRow from './MessageRow';
import { useInbox } from './useInbox';

const picture = require('@/assets/images/inbox.webp');

function Inbox() {
  const inbox = useInbox();
  return (
    <PagedList
      pages={inbox}
      loading={<BlocksLoading height={72} style={styles.loading} />}
      empty={<EmptyView picture={picture} text="Anda belum memiliki notifikasi." />}
    >
      {(message) => <MessageRow message={message} />}
    </PagedList>
  );
}

/** What the shop has written to the customer. */
export default function NotificationPage({ navigation }: ScreenProps<'NotificationPage'>) {
  return (
    <Page header={<HeaderComponent back navigation={navigation} />}>
      <CustomerOnly picture={picture} text="Masuk untuk membaca notifikasi Anda.">
        <Inbox />
      </CustomerOnly>
    </Page>
  );
}

const styles = StyleSheet.create({
  loading: { gap: space.lg, paddingVertical: space.sm, paddingHorizontal: space.lg },
});
