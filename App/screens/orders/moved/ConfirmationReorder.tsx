import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import FactsLoading from '@/components/kit/loading/FactsLoading';
import Shimmer from '@/components/kit/loading/Shimmer';
import Answer from '@/components/kit/page/Answer';
import Page from '@/components/kit/page/Page';
import { unpaidCart } from '@/library/unpaidCart';
import type { ScreenProps } from '@/navigation/params';
import { customerOf } from '@/store/customer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReorderActions from '@/store/reorder';
import { radii, space } from '@/theme';
import MovedOrder from './MovedOrder';
import SignInPrompt from './SignInPrompt';
import { usePayment } from './usePayment';

/** An order has moved to another store: its customer says how the goods shall reach them. */
export default function ConfirmationReorder({
  navigation,
  route,
}: ScreenProps<'ConfirmationReorder'>) {
  const { itemData } = route.params ?? {};
  const { invoiceId = '', email = '' } = itemData ?? {};
  const dispatch = useAppDispatch();
  const customer = useAppSelector(customerOf);
  const reorder = useAppSelector((state) => state.reorder);

  // Nobody else's order is asked for.
  const customerId = customer?.email === email ? Number(customer.customer_id) : null;
  const invoice = customerId && reorder.invoiceNo === invoiceId ? reorder.data : null;
  const isOwn = Number(invoice?.customer_id) === customerId;

  const load = useCallback(() => {
    if (customerId)
      dispatch(ReorderActions.reorderInvoiceRequest({ invoice_no: invoiceId, email }));
  }, [dispatch, customerId, invoiceId, email]);
  // Also on the way back from the payment or the order's page: the choice may be made by then.
  useFocusEffect(load);
  useEffect(
    () => () => {
      dispatch(ReorderActions.reorderInit());
      dispatch(ReorderActions.reorderCartInit());
    },
    [dispatch],
  );

  const pay = usePayment(navigation, invoice && isOwn ? unpaidCart(invoice) : null);

  return (
    <Page
      scroll
      style={styles.body}
      header={<HeaderComponent back logo pageType="reorder-page" navigation={navigation} />}
    >
      {customerId ? (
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
          {(moved) =>
            isOwn ? (
              <MovedOrder
                key={invoiceId}
                invoice={moved}
                query={{ invoice_no: invoiceId, email }}
                onPay={pay}
              />
            ) : (
              <SignInPrompt itemData={itemData} />
            )
          }
        </Answer>
      ) : (
        <SignInPrompt isOtherEmail={Boolean(customer)} itemData={itemData} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
});
