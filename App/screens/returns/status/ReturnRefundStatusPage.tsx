import HeaderComponent from '@/components/header/HeaderComponent';
import type { ScreenProps } from '@/navigation/params';
import OrderReturns from './OrderReturns';

/**
 * The status of an order's returns. While the page is open, a notification can give it another
 * order; the `key` then starts it anew.
 */
export default function ReturnRefundStatusPage({
  navigation,
  route,
}: ScreenProps<'ReturnRefundStatusPage'>) {
  const { order_id = '', email = '' } = route.params?.orderData ?? {};
  return (
    <OrderReturns
      key={order_id}
      orderNo={order_id}
      email={email}
      header={<HeaderComponent back navigation={navigation} />}
    />
  );
}
