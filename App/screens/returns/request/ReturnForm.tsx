import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import { Navigate } from '@/navigation/NavigationService';
import { useAppDispatch } from '@/store/hooks';
import ReturnHandlerActions from '@/store/returnHandler';
import { PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { ReturnOrder } from '@/types/returns';
import InvoiceCard from './InvoiceCard';
import OrderFacts from './OrderFacts';
import PickupFields from './PickupFields';
import { emptyForm, isFilled, pickupAddressOf } from './pickupForm';
import ReturnIntro from './ReturnIntro';
import {
  chosenIn,
  invoicesOf,
  needsPickup,
  nothingChosen,
  piecesOf,
  returnedIn,
  returnProductsOf,
  type Selection,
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
  const [selection, setSelection] = useState<Selection>(nothingChosen);
  const [form, setForm] = useState(emptyForm);
  // Once more has gone back, here or on another device, the shopper chooses anew.
  const returned = returnedIn(order);
  const [known, setKnown] = useState(returned);
  if (returned !== known) {
    setKnown(returned);
    setSelection(nothingChosen);
  }
  const chosen = chosenIn(order, selection);
  const isPickup = needsPickup(chosen);

  const goOn = () => {
    const address = pickupAddressOf(isPickup ? form : emptyForm, order.customer_id);
    dispatch(ReturnHandlerActions.initImage());
    dispatch(
      ReturnHandlerActions.setProductForReturn(
        returnProductsOf(chosen, order.order_date),
        invoicesOf(chosen),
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
            <SecondaryTextBold>{piecesOf(chosen)}</SecondaryTextBold> pcs
          </PrimaryText>
          <Button
            fullWidth
            title="Selanjutnya"
            disabled={!chosen.length || (isPickup && !isFilled(form))}
            onPress={goOn}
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
      {isPickup && <PickupFields form={form} onChange={setForm} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  count: { fontSize: 14, textAlign: 'center' },
});
