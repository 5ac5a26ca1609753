import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import FloatingHelpButton from '@/components/help/FloatingHelpButton';
import ContextProvider from '@/components/kit/context/PageContext';
import FailureView from '@/components/kit/page/FailureView';
import Page from '@/components/kit/page/Page';
import type { SnackbarRef } from '@/components/kit/page/Snackbar';
import type { ScreenProps } from '@/navigation/params';
import { space } from '@/theme';
import MissingOrder from './MissingOrder';
import OrderContent from './OrderContent';
import OrderLoading from './OrderLoading';
import type { OrderPageContext } from './OrderPageContext';
import { useOrder } from './useOrder';
import { useScrollingOn } from './useScrollingOn';

const noOrder = { order_id: '', email: '' };

/** One online order: what it cost, where each shipment is, and what can be done with it. */
export default function OrderStatusDetail({ navigation, route }: ScreenProps<'OrderStatusDetail'>) {
  const messages = useRef<SnackbarRef>(null);
  const { order, isAwaited, error, isMissing, reload } = useOrder(
    route.params?.orderData ?? noOrder,
  );
  const { isScrollingOn, onScroll } = useScrollingOn();
  const context: OrderPageContext = {
    callSnackbar: (...call) => messages.current?.call(...call),
  };
  return (
    <ContextProvider value={context}>
      <Page
        scroll
        onScroll={onScroll}
        part={order?.order_no}
        snackbar={messages}
        hasHelpButton={order !== null}
        header={<HeaderComponent back pageName="Detail Pesanan" navigation={navigation} />}
        style={order && styles.content}
      >
        {order ? (
          <OrderContent order={order} navigation={navigation} />
        ) : isAwaited ? (
          <OrderLoading />
        ) : isMissing ? (
          <MissingOrder onRetry={reload} />
        ) : (
          <FailureView error={error} onRetry={reload} />
        )}
      </Page>
      {order && !isScrollingOn && <FloatingHelpButton />}
    </ContextProvider>
  );
}

const styles = StyleSheet.create({
  // Room for the help button below the last button of the page.
  content: { gap: space.lg, padding: space.lg, paddingBottom: 90 },
});
