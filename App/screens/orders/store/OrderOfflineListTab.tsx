import { StyleSheet } from 'react-native';
import PagedList from '@/kit/list/PagedList';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import { space } from '@/theme';
import NoOrders from '../NoOrders';
import PurchaseCard from './PurchaseCard';
import { extrasOf } from './purchaseExtras';
import { usePurchases } from './usePurchases';

/** What a member has bought in the brand's stores. */
export default function OrderOfflineListTab() {
  const { pages, extras } = usePurchases();
  return (
    <PagedList
      pages={pages}
      aboveTabBar
      loading={<BlocksLoading height={136} style={styles.loading} />}
      empty={<NoOrders onRefresh={pages.refresh} />}
    >
      {(purchase) => (
        <PurchaseCard purchase={purchase} extras={extrasOf(extras, purchase.receive_no)} />
      )}
    </PagedList>
  );
}

const styles = StyleSheet.create({
  loading: { marginTop: space.xs, marginHorizontal: space.lg },
});
