import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import HeaderComponent from '@/components/header/HeaderComponent';
import { copyVoucher } from '@/components/voucher/copyVoucher';
import { useHeldVoucher, VOUCHER_GONE } from '@/components/voucher/useHeldVoucher';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { OnlineVoucher } from '@/types/voucher';
import MissingVoucher from '../MissingVoucher';
import VoucherArticle from '../VoucherArticle';
import { looksOf } from './looks';
import StampsForVoucher from './StampsForVoucher';

const LEAST_REFUND = 10_000;

const canBeCashedOut = (voucher: OnlineVoucher) =>
  voucher.voucher_type.toLowerCase() === 'refund' &&
  voucher.voucher_amount >= LEAST_REFUND &&
  voucher.is_refundable &&
  !voucher.is_refunded;

const textsOf = ({ voucher_type, voucher_amount, deals_data }: OnlineVoucher) =>
  voucher_type === 'Online Deals'
    ? { title: deals_data?.title ?? '', description: deals_data?.description }
    : {
        title: `Voucher ${voucher_type} ${rupiah(voucher_amount)}`,
        description: `<p>Ayo, belanja hemat di DOMVELA dengan gunakan kode voucher ${voucher_type.toLowerCase()} berikut ini!</p>`,
      };

/** One of the customer's vouchers for the app: its code, and what it can be exchanged for. */
export default function OnlineVoucherDetailPage({
  navigation,
  route,
}: ScreenProps<'OnlineVoucherDetailPage'>) {
  const [wantsStamps, setWantsStamps] = useState(false);
  const openedVoucher = route.params?.voucher;
  const messages = useMessages(openedVoucher && textsOf(openedVoucher).title);
  const { voucher, isGone } = useHeldVoucher(openedVoucher);
  if (!voucher) return <MissingVoucher navigation={navigation} />;

  const { voucher_code, voucher_type } = voucher;
  const copy = () => copyVoucher(voucher_code, messages.tell, 'Kode Tersalin');
  return (
    <Page
      scroll
      snackbar={messages.snackbar}
      header={<HeaderComponent back navigation={navigation} />}
      footer={
        isGone ? (
          <PrimaryText role="status" style={styles.gone}>
            {VOUCHER_GONE}
          </PrimaryText>
        ) : (
          <>
            <View style={styles.code}>
              <PrimaryText style={styles.label}>Kode Voucher</PrimaryText>
              <SecondaryTextBold style={styles.value}>{voucher_code}</SecondaryTextBold>
              <Button small title="Salin" label={`Salin ${voucher_code}`} onPress={copy} />
            </View>
            {voucher_type === 'Digital Stamp' && (
              <Button fullWidth title="Tukar Jadi Stamp" onPress={() => setWantsStamps(true)} />
            )}
            {canBeCashedOut(voucher) && (
              <Button
                fullWidth
                title="Cairkan Dana"
                onPress={() => navigation.navigate('RefundVoucherPage', { data: voucher })}
              />
            )}
          </>
        )
      }
    >
      <VoucherArticle
        picture={looksOf(voucher_type).page}
        banner={
          voucher_type === 'Online Deals' ? voucher.deals_data?.banner_image_large_url : undefined
        }
        {...textsOf(voucher)}
        until={voucher.expired_date}
        terms={voucher.snk}
      />
      <StampsForVoucher
        voucher={voucher}
        open={wantsStamps}
        onClose={() => setWantsStamps(false)}
        messages={messages}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  // A long code in large letters goes onto a line of its own.
  code: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.sm,
  },
  gone: { fontSize: 14, textAlign: 'center' },
  label: { flexGrow: 1, fontSize: 13 },
  value: { fontSize: 15 },
});
