import { useState } from 'react';
import Button from '@/components/kit/controls/Button';
import { SecondaryText, SecondaryTextBold } from '@/theme';
import type { ReorderInvoice, ReorderQuery } from '@/types/reorder';
import ConfirmationDelivery from './ConfirmationDelivery';
import ConfirmationPickup from './ConfirmationPickup';
import ConfirmationPickupDetail from './ConfirmationPickupDetail';
import Notice, { noticeText } from './Notice';
import SimpleChoice from './SimpleChoice';
import StorePlace from './StorePlace';

interface Props {
  invoice: ReorderInvoice;
  query: ReorderQuery;
  onPay: (cartId: string) => void;
}

/** Asks how the goods shall reach the customer now, and shows what they are. */
export default function MovedOrder({ invoice, query, onPay }: Props) {
  const [choice, setChoice] = useState<'pickup' | 'delivery' | 'refund'>();
  const [newNumber, setNewNumber] = useState<string>();
  const orderNo = newNumber || invoice.order_no;
  const store = invoice.store_new;
  const props = { query, onClose: () => setChoice(undefined) };
  return (
    <>
      {choice === 'pickup' ? (
        <ConfirmationPickup {...props} store={store} orderNo={orderNo} onDone={setNewNumber} />
      ) : choice === 'delivery' ? (
        <ConfirmationDelivery {...props} invoice={invoice} onPay={onPay} />
      ) : choice === 'refund' ? (
        <SimpleChoice
          {...props}
          action="refund"
          question={
            <SecondaryText style={noticeText}>
              Apakah Anda yakin ingin melakukan pengembalian dana?
            </SecondaryText>
          }
          thanks={
            <SecondaryText style={noticeText}>
              Terima kasih. Pengembalian dana akan segera kami proses.
            </SecondaryText>
          }
        />
      ) : (
        <Notice>
          <SecondaryText style={noticeText}>
            Pesanan Anda telah dialihkan ke{' '}
            <SecondaryTextBold>{store.store_name}</SecondaryTextBold>. Apakah Anda bersedia
            melakukan penjemputan pesanan di toko baru atau dikirimkan ke alamat Anda (biaya ongkos
            kirim ditanggung customer)?
          </SecondaryText>
          <StorePlace store={store} />
          <Button fullWidth title="Penjemputan Mandiri" onPress={() => setChoice('pickup')} />
          <Button fullWidth title="Dikirim ke Alamat Anda" onPress={() => setChoice('delivery')} />
          <Button fullWidth title="Pengembalian Dana" onPress={() => setChoice('refund')} />
        </Notice>
      )}
      <ConfirmationPickupDetail invoice={invoice} orderNo={orderNo} email={query.email} />
    </>
  );
}
