import HeaderComponent from '@/components/header/HeaderComponent';
import type { ScreenProps } from '@/navigation/params';
import OrderReturns from './OrderReturns';

/** How far the returns of an order have come; a notification may open it for another order. */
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
      header={<HeaderComponent back pageName="Status Pengembalian" navigation={navigation} />}
    />
  );
}
