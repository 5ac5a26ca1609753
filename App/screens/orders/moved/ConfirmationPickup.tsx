import { noticeText } from '@/kit/section/Notice';
import { SecondaryText, SecondaryTextBold } from '@/theme';
import type { ReorderStore } from '@/types/reorder';
import OrderNumber from './OrderNumber';
import SimpleChoice, { type ChoiceProps } from './SimpleChoice';
import StorePlace from './StorePlace';

interface Props extends ChoiceProps {
  store: ReorderStore;
  orderNo: string;
}

/** The customer collects the order at the new store. */
export default function ConfirmationPickup({ store, orderNo, ...props }: Props) {
  return (
    <SimpleChoice
      {...props}
      action="pickup"
      question={
        <SecondaryText role="status" style={noticeText}>
          Apakah Anda yakin akan melakukan penjemputan mandiri di{' '}
          <SecondaryTextBold>{store.store_name}</SecondaryTextBold> ?
        </SecondaryText>
      }
      thanks={
        <>
          <SecondaryText role="status" style={noticeText}>
            Terima kasih. Silahkan mengambil pesanan Anda di{' '}
            <SecondaryTextBold>{store.store_name} </SecondaryTextBold>dengan nomor orderan:
          </SecondaryText>
          <OrderNumber orderNo={orderNo} email={props.query.email} />
          <StorePlace store={store} />
        </>
      }
    />
  );
}
