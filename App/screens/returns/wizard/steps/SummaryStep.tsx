import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DateParser, titleCase } from '@/basics/format';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import FactRow from '@/kit/text/FactRow';
import { useAppSelector } from '@/store/hooks';
import { SecondaryTextMedium } from '@/theme';
import EstimateBand from '../../EstimateBand';
import EstimateSheet from '../../EstimateSheet';
import { openProduct } from '../../openProduct';
import { promoOf } from '../../promo';
import { estimateOf } from '../drafts';
import type { StepProps } from './stepProps';

/** The summary of a product's return with its expected refund. */
export default function SummaryStep({ product, draft }: StepProps) {
  const { estimationData, fetchingEstimation } = useAppSelector((state) => state.returnRefund);
  const sheet = useRef<EasyModalRef>(null);
  const refund = estimateOf(product, estimationData);
  return (
    <>
      <FactRow label="No Pesanan" value={product.invoiceNo} />
      <FactRow label="Tanggal Pesanan" value={DateParser(product.orderDate)} />
      <FactRow
        label="Produk yang dikembalikan"
        value={
          <SecondaryTextMedium role="link" onPress={() => openProduct(product)} style={styles.link}>
            {titleCase(product.name)}
          </SecondaryTextMedium>
        }
      />
      <FactRow label="Metode Pengembalian" value={draft.method?.name ?? ''} />
      <EstimateBand
        refund={refund}
        isLoading={fetchingEstimation}
        onPress={() => sheet.current?.setModal(true)}
      />
      <EstimateSheet
        ref={sheet}
        name={product.name}
        picture={product.image_url}
        promo={promoOf(product)}
        refund={refund}
      />
    </>
  );
}

const styles = StyleSheet.create({
  link: {
    marginVertical: -10,
    paddingVertical: 10,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'right',
    textDecorationLine: 'underline',
  },
});
