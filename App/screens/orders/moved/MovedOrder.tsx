import { useState } from 'react';
import { entryOf } from '@/basics/entryOf';
import Button from '@/kit/controls/Button';
import Notice, { noticeText } from '@/kit/section/Notice';
import { Navigate } from '@/navigation/NavigationService';
import { SecondaryText, SecondaryTextBold } from '@/theme';
import type { ReorderInvoice, ReorderQuery } from '@/types/reorder';
import ConfirmationDelivery from './ConfirmationDelivery';
import ConfirmationPickup from './ConfirmationPickup';
import ConfirmationPickupDetail from './ConfirmationPickupDetail';
import SimpleChoice, { CONFIRMED } from './SimpleChoice';
import StorePlace from './StorePlace';

interface Props {
  invoice: ReorderInvoice;
  query: ReorderQuery;
  onPay: (cartId: string) => void;
}

const closedTexts: Partial<Record<ReorderInvoice['reorder_status'], string>> = {
  completed: CONFIRMED,
  canceled: 'Tidak dapat melakukan perubahan pada pesanan. Saat ini pesanan Anda sudah kami proses',
};

/** Offers the three choices, and lists the products below. */
export default function MovedOrder({ invoice, query, onPay }: Props) {
  const [choice, setChoice] = useState<'pickup' | 'delivery' | 'refund'>();
  const [newNumber, setNewNumber] = useState<string>();
  const orderNo = newNumber || invoice.order_no;
  const store = invoice.store_new;
  const props = { query, onClose: () => setChoice(undefined), onDone: setNewNumber };
  // After a pickup or a refund was chosen here, its own text stays in place of this message.
  const isChoosing = choice === 'pickup' || choice === 'refund';
  const message = !isChoosing && entryOf(closedTexts, invoice.reorder_status);
  if (message)
    return (
      <Notice>
        <SecondaryText style={noticeText}>{message}</SecondaryText>
        <Button title="Kembali ke Halaman Utama" onPress={() => Navigate('Home')} />
      </Notice>
    );
  return (
    <>
      {choice === 'pickup' ? (
        <ConfirmationPickup {...props} store={store} orderNo={orderNo} />
      ) : choice === 'delivery' ? (
        <ConfirmationDelivery {...props} invoice={invoice} onPay={onPay} />
      ) : choice === 'refund' ? (
        <SimpleChoice
          {...props}
          action="refund"
          question={
            <SecondaryText role="status" style={noticeText}>
              Apakah Anda yakin ingin melakukan pengembalian dana?
            </SecondaryText>
          }
          thanks={
            <SecondaryText role="status" style={noticeText}>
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
