import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { DateParser, titleCase } from '@/basics/format';
import { useRequest } from '@/http/useRequest';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import FactRow from '@/kit/text/FactRow';
import { expectedRefund } from '@/shop/refund';
import { requests } from '@/shop/requests';
import type { ReturnStatus } from '@/types/returns';
import EstimateBand from '../EstimateBand';
import EstimateSheet from '../EstimateSheet';
import { promoOf } from '../promo';
import { estimateLineOf, listedRefund } from './storedRefund';

const methods: Record<string, string> = {
  cancel_refund: 'Batalkan Pesanan',
  return_refund: 'Pengembalian Dana',
  tukar_guling: 'Tukar Guling',
};

/** The facts of a return request and its expected refund. */
export default function ReturnStatusCard({ request }: { request: ReturnStatus }) {
  const estimate = useRequest(requests.estimateReturn);
  const sheet = useRef<EasyModalRef>(null);
  const { item } = request;
  return (
    <>
      <FactRow label="No Pengajuan" value={request.refund_no} />
      <FactRow label="Tanggal Pengajuan" value={DateParser(item.created_at)} />
      <FactRow label="Produk yang dikembalikan" value={titleCase(item.name)} />
      <FactRow label="Metode Pengembalian" value={entryOf(methods, request.refund_type) ?? ''} />
      <EstimateBand
        style={styles.band}
        refund={expectedRefund(request)}
        onPress={() => {
          estimate.ask([estimateLineOf(item)]);
          sheet.current?.setModal(true);
        }}
      />
      <EstimateSheet
        ref={sheet}
        isLoading={estimate.fetching}
        name={item.name}
        picture={estimate.data?.[0]?.image_url}
        promo={promoOf(item)}
        refund={listedRefund(request)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  band: { marginBottom: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
