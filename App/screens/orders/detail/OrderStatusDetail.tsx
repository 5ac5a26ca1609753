import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import ContextProvider from '@/kit/context/PageContext';
import FailureView from '@/kit/page/FailureView';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { space } from '@/theme';
import MissingOrder from './MissingOrder';
import OrderContent from './OrderContent';
import OrderHelp from './OrderHelp';
import OrderLoading from './OrderLoading';
import { isExpiredOrCanceled } from './shipment/facts';
import { useOrder } from './useOrder';

const noOrder = { order_id: '', email: '' };

/** One online order: what it cost, where each shipment is, and what can be done with it. */
export default function OrderStatusDetail({ navigation, route }: ScreenProps<'OrderStatusDetail'>) {
  const { order, isLoading, error, isMissing, refresh } = useOrder(
    route.params?.orderData ?? noOrder,
  );
  const messages = useMessages(order ? `Pesanan ${order.order_no}` : undefined);
  return (
    <ContextProvider value={messages}>
      <Page
        scroll
        // After a cancellation, the page scrolls from the button to the new status at its top.
        part={order ? `${order.order_no} ${isExpiredOrCanceled(order.status)}` : undefined}
        snackbar={messages.snackbar}
        footer={order && <OrderHelp />}
        header={<HeaderComponent back navigation={navigation} />}
        style={order && styles.content}
      >
        {order ? (
          <OrderContent order={order} navigation={navigation} />
        ) : isLoading ? (
          <OrderLoading />
        ) : isMissing ? (
          <MissingOrder onRetry={refresh} />
        ) : (
          <FailureView error={error} onRetry={refresh} />
        )}
      </Page>
    </ContextProvider>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.lg, padding: space.lg },
});
