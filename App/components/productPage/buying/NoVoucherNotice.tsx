import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import Icon from '@/kit/icon/Icon';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { colors, PrimaryText, space } from '@/theme';

/** Says that promotion vouchers don't apply to the product. A tap explains which vouchers do. */
export default function NoVoucherNotice() {
  const sheet = useRef<EasyModalRef>(null);
  return (
    <>
      <Pressable role="button" onPress={() => sheet.current?.setModal(true)} style={styles.notice}>
        <Icon name="ticket" size={20} color={colors.red} />
        <PrimaryText style={styles.text}>Voucher tidak berlaku</PrimaryText>
        <Icon name="information-outline" size={16} />
      </Pressable>
      <EasyModal ref={sheet} size={24} close withPadding title="Voucher Tidak Berlaku">
        <ScrollView>
          <PrimaryText style={styles.explanation}>
            Voucher promo tidak dapat digunakan untuk pembelian produk ini, kecuali voucher
            penukaran poin rewards dan voucher pengembalian dana.
          </PrimaryText>
        </ScrollView>
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 48,
  },
  text: { flexShrink: 1, fontSize: 13 },
  explanation: { paddingHorizontal: space.lg, fontSize: 14, lineHeight: 21 },
});
