import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import { usePersistedState } from '@/kit/page/persistedState';
import { Navigate } from '@/navigation/NavigationService';
import { useAppDispatch } from '@/store/hooks';
import ReturnHandlerActions from '@/store/returnHandler';
import { PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { ReturnOrder } from '@/types/returns';
import InvoiceCard from './InvoiceCard';
import OrderFacts from './OrderFacts';
import PickupFields from './PickupFields';
import { emptyForm, formOf, isFilled, pickupAddressOf } from './pickupForm';
import ReturnIntro from './ReturnIntro';
import {
  chosenItemsOf,
  invoicesOf,
  needsPickup,
  nothingChosen,
  piecesOf,
  returnProductsOf,
} from './selection';

interface Props extends Pick<ComponentProps<typeof Page>, 'header' | 'refreshControl'> {
  order: ReturnOrder;
}

/**
 * The form in which the shopper chooses the products to return and, for products from a store, the
 * pickup address.
 */
export default function ReturnForm({ order, ...page }: Props) {
  const dispatch = useAppDispatch();
  const [selection, setSelection] = usePersistedState('selection', () => nothingChosen);
  const [form, setForm] = usePersistedState('address', () => emptyForm);
  const chosenItems = chosenItemsOf(order, selection);
  const isPickup = needsPickup(chosenItems);
  const lacksPlace = isPickup && !isFilled(form);

  const openDetailPage = () => {
    const address = {
      customer_id: order.customer_id,
      ...pickupAddressOf(isPickup ? form : emptyForm),
    };
    dispatch(ReturnHandlerActions.initImage());
    dispatch(
      ReturnHandlerActions.setProductForReturn(
        returnProductsOf(chosenItems, order.order_date),
        invoicesOf(chosenItems),
        address,
      ),
    );
    Navigate('ReturnRefundDetailPage');
  };

  return (
    <Page
      scroll
      {...page}
      style={styles.body}
      footer={
        <>
          <PrimaryText style={styles.count}>
            Jumlah produk yang dikembalikan{' '}
            <SecondaryTextBold>{piecesOf(chosenItems)}</SecondaryTextBold>
            {'\u00a0pcs'}
          </PrimaryText>
          {lacksPlace && (
            <PrimaryText role="status" style={styles.count}>
              Lengkapi alamat penjemputan
            </PrimaryText>
          )}
          <Button
            fullWidth
            title="Selanjutnya"
            disabled={!chosenItems.length || lacksPlace}
            onPress={openDetailPage}
          />
        </>
      }
    >
      <ReturnIntro {...order} />
      <OrderFacts {...order} />
      {order.invoices.map((invoice) => (
        <InvoiceCard
          key={invoice.invoice_no}
          invoice={invoice}
          selection={selection}
          onChange={setSelection}
        />
      ))}
      {isPickup && (
        <PickupFields
          form={form}
          onChange={(changed) => setForm((before) => ({ ...before, ...changed }))}
          onChoose={(saved) => setForm(saved ? formOf(saved) : emptyForm)}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  count: { fontSize: 14, textAlign: 'center' },
});
