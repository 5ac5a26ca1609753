import { StyleSheet } from 'react-native';
import PagedList from '@/components/kit/list/PagedList';
import BlocksLoading from '@/components/kit/loading/BlocksLoading';
import EmptyView from '@/components/kit/page/EmptyView';
import { space } from '@/theme';
import PurchaseCard from './PurchaseCard';
import { refreshAction } from './refreshAction';
import { usePurchases } from './usePurchases';

const picture = require('@/assets/images/domvela/empty_order_result.webp');

/** What a member has bought in the brand's stores. */
export default function OrderOfflineListTab() {
  const { pages, extras } = usePurchases();
  return (
    <PagedList
      pages={pages}
      keyOf={({ receive_no }) => receive_no}
      aboveTabBar
      loading={<BlocksLoading height={136} style={styles.loading} />}
      empty={
        <EmptyView
          picture={picture}
          title="Anda Tidak Mempunyai Pesanan"
          text="Rasakan kemudahan berbelanja furniture di Domvela!"
          action={refreshAction(pages.refresh)}
        />
      }
    >
      {(purchase) => <PurchaseCard purchase={purchase} extras={extras[purchase.receive_no]} />}
    </PagedList>
  );
}

const styles = StyleSheet.create({
  loading: { marginTop: space.xs, marginHorizontal: space.lg },
});
