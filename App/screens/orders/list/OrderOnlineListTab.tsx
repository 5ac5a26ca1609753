import { StyleSheet, View } from 'react-native';
import TextField from '@/kit/controls/TextField';
import Icon from '@/kit/icon/Icon';
import PagedList from '@/kit/list/PagedList';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import { space } from '@/theme';
import { Normalize } from '@/theme/Normalize';
import NoOrders from '../NoOrders';
import OrderOnlineCard from './OrderOnlineCard';
import { useOrderList } from './useOrderList';
import { useOrderSearch } from './useOrderSearch';

/** The orders that a customer has placed in the app or on the site. */
export default function OrderOnlineListTab() {
  const list = useOrderList();
  const search = useOrderSearch();
  const { rows, error, load } = search.isActive ? search.found : list;
  return (
    <View style={styles.all}>
      <View style={styles.search}>
        <TextField
          label="Cari nama produk atau nomor transaksi Anda..."
          labelInside
          start={<Icon name="search" size={20} />}
          value={search.text}
          onChangeText={search.type}
          autoCorrect={false}
          returnKeyType="search"
          style={styles.text}
        />
      </View>
      <PagedList
        pages={{
          entries: rows ?? [],
          fetching: false,
          isComplete: rows !== null,
          error: error ?? '',
          // There are no further pages, so this only repeats a request that has failed.
          more: () => {
            if (error) load();
          },
          refresh: load,
          keyOf: ({ order_no }) => order_no,
        }}
        aboveTabBar
        loading={<BlocksLoading height={130} style={styles.loading} />}
        empty={<NoOrders />}
      >
        {(order) => <OrderOnlineCard order={order} />}
      </PagedList>
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  search: { paddingHorizontal: space.lg, paddingTop: space.md, paddingBottom: space.xs },
  text: { fontSize: Normalize(13) },
  loading: { marginTop: space.xs, marginHorizontal: space.lg },
});
