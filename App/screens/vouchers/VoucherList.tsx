import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Answer from '@/components/kit/page/Answer';
import { usePull } from '@/components/kit/page/usePull';
import EmptyVoucher from '@/components/voucher/EmptyVoucher';
import { SecondaryTextBold, space } from '@/theme';

interface Props<Voucher> {
  /** Null until they are there. */
  vouchers: Voucher[] | null;
  error: string | null;
  fetching: boolean;
  onRefresh: () => void;
  keyOf: (voucher: Voucher) => string;
  children: (voucher: Voucher) => ReactElement;
}

/** The customer's vouchers of one kind. */
export default function VoucherList<Voucher>({
  vouchers,
  error,
  fetching,
  onRefresh,
  keyOf,
  children,
}: Props<Voucher>) {
  const { bottom } = useSafeAreaInsets();
  const pull = usePull(onRefresh);
  return (
    <Answer data={vouchers} error={error} fetching={fetching} onRetry={onRefresh}>
      {(shown) => (
        <FlatList
          data={shown}
          keyExtractor={keyOf}
          renderItem={({ item }) => children(item)}
          ListHeaderComponent={
            <SecondaryTextBold role="heading" style={styles.title}>
              Gunakan Vouchermu
            </SecondaryTextBold>
          }
          ListEmptyComponent={EmptyVoucher}
          refreshControl={pull}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + space.lg }]}
        />
      )}
    </Answer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  title: { marginHorizontal: '2.5%', marginVertical: space.md, fontSize: 16 },
});
