import { useRef } from 'react';
import { DateParser, titleCase } from '@/basics/format';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import Card from '@/kit/section/Card';
import FactRow from '@/kit/text/FactRow';
import { useAppSelector } from '@/store/hooks';
import type { ReturnProduct, ReturnResult } from '@/types/returns';
import EstimateBand from '../../EstimateBand';
import EstimateSheet from '../../EstimateSheet';

interface Props {
  result: ReturnResult;
  /** The returned product, if the app finds it. */
  product?: ReturnProduct;
}

/** One accepted return. */
export default function ResultCard({ result, product }: Props) {
  const methods = useAppSelector((state) => state.returnRefund.returnMethod);
  const sheet = useRef<EasyModalRef>(null);
  const method = methods?.find(({ value }) => value === result.refund_type);
  return (
    <Card>
      <FactRow label="No Pengajuan" value={result.refund_no} />
      <FactRow label="Tanggal Pengajuan" value={DateParser(result.created_at)} />
      <FactRow label="Produk yang dikembalikan" value={titleCase(result.item.name)} />
      {method && <FactRow label="Metode Pengembalian" value={method.name} />}
      <EstimateBand refund={result} onPress={() => sheet.current?.setModal(true)} />
      <EstimateSheet
        ref={sheet}
        name={result.item.name}
        picture={product?.image_url}
        promo={
          product?.promo_items.length
            ? { buy: product.discount_item_qty, get: product.discount_step }
            : null
        }
        refund={result}
      />
    </Card>
  );
}
