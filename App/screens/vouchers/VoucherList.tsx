import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import CustomerOnly from '@/components/account/CustomerOnly';
import EmptyVoucher from '@/components/voucher/EmptyVoucher';
import VouchersLoading from '@/components/voucher/VouchersLoading';
import { useRefreshControl } from '@/kit/list/useRefreshControl';
import Answer from '@/kit/page/Answer';
import { SecondaryTextBold, space } from '@/theme';

const jar = require('@/assets/images/poin-kosong.webp');

interface Props<Voucher> {
  /** Null until they have loaded. */
  vouchers: Voucher[] | null;
  error: string | null;
  fetching: boolean;
  onRefresh: () => unknown;
  children: (voucher: Voucher) => ReactElement;
}

/** The customer's vouchers of one kind. */
export default function VoucherList<Voucher>({
  vouchers,
  error,
  fetching,
  onRefresh,
  children,
}: Props<Voucher>) {
  const { bottom } = useSafeAreaInsets();
  const refreshControl = useRefreshControl(onRefresh);
  const title = (
    <SecondaryTextBold role="heading" style={styles.title}>
      Gunakan Vouchermu
    </SecondaryTextBold>
  );
  return (
    <CustomerOnly picture={jar} text="Masuk untuk melihat voucher Anda.">
      <Answer
        data={vouchers}
        error={error}
        fetching={fetching}
        onRetry={onRefresh}
        loading={
          <>
            {title}
            <VouchersLoading />
          </>
        }
      >
        {(loadedVouchers) => (
          <FlatList
            data={loadedVouchers}
            renderItem={({ item }) => children(item)}
            ListHeaderComponent={loadedVouchers.length ? title : undefined}
            ListEmptyComponent={EmptyVoucher}
            refreshControl={refreshControl}
            contentContainerStyle={[styles.content, { paddingBottom: bottom + space.lg }]}
          />
        )}
      </Answer>
    </CustomerOnly>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  title: { marginHorizontal: space.lg, marginVertical: space.md, fontSize: 16 },
});
