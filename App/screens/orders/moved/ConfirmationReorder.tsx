import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { isSameContact } from '@/basics/contact';
import HeaderComponent from '@/components/header/HeaderComponent';
import FactsLoading from '@/kit/loading/FactsLoading';
import Shimmer from '@/kit/loading/Shimmer';
import Answer from '@/kit/page/Answer';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { unpaidCart } from '@/shop/unpaidCart';
import { customerOf } from '@/store/customer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReorderActions from '@/store/reorder';
import { radii, space } from '@/theme';
import { isSameId } from '@/types/readers';
import MovedOrder from './MovedOrder';
import SignInPrompt from './SignInPrompt';
import { usePayment } from './usePayment';

/** An order was moved to another store: the customer chooses pickup, delivery or a refund. */
export default function ConfirmationReorder({
  navigation,
  route,
}: ScreenProps<'ConfirmationReorder'>) {
  const { itemData } = route.params ?? {};
  const { invoiceId = '', email = '' } = itemData ?? {};
  const dispatch = useAppDispatch();
  const customer = useAppSelector(customerOf);
  const reorder = useAppSelector((state) => state.reorder);

  // Compared by id: the customer may have changed their e-mail address since the order.
  const customerId = customer?.customer_id;
  const invoice = reorder.invoiceNo === invoiceId ? reorder.data : null;
  const isOwn = isSameId(invoice?.customer_id, customerId);

  const load = useCallback(() => {
    if (customerId)
      dispatch(ReorderActions.reorderInvoiceRequest({ invoice_no: invoiceId, email }));
  }, [dispatch, customerId, invoiceId, email]);
  useEffect(load, [load]);
  useEffect(
    () => () => {
      dispatch(ReorderActions.reorderInit());
      dispatch(ReorderActions.reorderCartInit());
    },
    [dispatch],
  );

  const pay = usePayment(navigation, invoice && isOwn ? unpaidCart(invoice) : null);

  return (
    <Page scroll style={styles.body} header={<HeaderComponent back logo navigation={navigation} />}>
      {!customerId || (invoice && !isOwn) ? (
        <SignInPrompt
          isOtherEmail={Boolean(customer) && !isSameContact(customer?.email, email)}
          itemData={itemData}
        />
      ) : (
        <Answer
          data={invoice}
          error={reorder.err}
          fetching={reorder.fetching}
          onRetry={load}
          loading={
            <>
              <Shimmer height={350} radius={radii.md} />
              <FactsLoading />
            </>
          }
        >
          {(movedInvoice) => (
            <MovedOrder
              key={invoiceId}
              invoice={movedInvoice}
              query={{ invoice_no: invoiceId, email }}
              onPay={pay}
            />
          )}
        </Answer>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
});
