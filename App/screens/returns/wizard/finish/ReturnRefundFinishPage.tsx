import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReturnRefundActions from '@/store/returnRefund';
import { space } from '@/theme';
import InfoNote from '../../InfoNote';
import ReturnHead from '../../ReturnHead';
import ReturnStatusSteps from '../../status/ReturnStatusSteps';
import ResultCard from './ResultCard';

/** The last page of a return request: its numbers and the next steps. */
export default function ReturnRefundFinishPage({
  navigation,
}: ScreenProps<'ReturnRefundFinishPage'>) {
  const dispatch = useAppDispatch();
  const products = useAppSelector((state) => state.returnHandler.products);
  const { result, customerEmail } = useAppSelector((state) => state.returnRefund);
  useEffect(
    () => () => {
      dispatch(ReturnRefundActions.resetResult());
    },
    [dispatch],
  );
  return (
    <Page
      scroll
      style={styles.body}
      header={<HeaderComponent navigation={navigation} />}
      footer={<Button fullWidth title="Selesai" onPress={() => navigation.navigate('Homepage')} />}
    >
      <ReturnHead products={products} step={4} title="Pengajuan Pengembalian Selesai" />
      <InfoNote
        text="Terima kasih, kami telah mengirimkan nomor pengembalian ke email Anda. Dalam 1-3 hari kerja kami akan mengirimkan email konfirmasi persetujuan pengembalian produk ke email "
        strong={customerEmail}
      />
      <ReturnStatusSteps />
      {result?.map((each) => (
        <ResultCard
          key={each.refund_no}
          result={each}
          product={products.find(({ sku }) => sku === each.item.sku)}
        />
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
});
