import type { Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { rupiah, titleCase } from '@/basics/format';
import Loading from '@/kit/loading/Loading';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import Picture from '@/kit/picture/Picture';
import FactRow from '@/kit/text/FactRow';
import { type Refund, sumOf } from '@/shop/refund';
import { colors, SecondaryTextBold, space } from '@/theme';
import InfoNote from './InfoNote';
import PromoLine from './PromoLine';

interface Props {
  ref: Ref<EasyModalRef>;
  name: string;
  picture?: string;
  /** The promotion that the product was bought in. */
  promo?: { buy: number; get: number } | null;
  /** Missing while there is no estimate. */
  refund?: Refund;
  isLoading?: boolean;
}

const ADDITION_COLOR = '#049372';

/** The details of one product's expected refund. */
export default function EstimateSheet({ ref, name, picture, promo, refund, isLoading }: Props) {
  return (
    <EasyModal ref={ref} size={80} close label="Estimasi Pengembalian Dana">
      {isLoading ? (
        <Loading />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <Picture path={picture} width={150} height={150} style={styles.picture} />
          <SecondaryTextBold style={styles.name}>{titleCase(name)}</SecondaryTextBold>
          {promo && <PromoLine {...promo} />}
          {refund && (
            <>
              <FactRow
                isTotal
                label="Harga pembelian produk"
                value={rupiah(refund.refund_product)}
              />
              <FactRow
                isTotal
                label="Ongkos Kirim"
                value={<Addition amount={refund.refund_shipping} />}
              />
              <FactRow
                isTotal
                label="Penggunaan Voucher"
                value={<Addition amount={refund.refund_voucher} />}
              />
              <View style={styles.total}>
                <FactRow isTotal label="Estimasi Pengembalian:" value={rupiah(sumOf(refund))} />
              </View>
              <InfoNote text="Estimasi pengembalian dana dapat berubah sesuai dengan hasil investigasi" />
            </>
          )}
        </ScrollView>
      )}
    </EasyModal>
  );
}

const Addition = ({ amount }: { amount: number }) => (
  <SecondaryTextBold style={styles.addition}>+ {rupiah(amount)}</SecondaryTextBold>
);

const styles = StyleSheet.create({
  content: { gap: space.md, padding: space.lg },
  picture: { alignSelf: 'center' },
  name: { fontSize: 18, textAlign: 'center' },
  addition: { fontSize: 16, textAlign: 'right', color: ADDITION_COLOR },
  total: { paddingTop: space.md, borderTopWidth: 1, borderTopColor: colors.lightGrey },
});
