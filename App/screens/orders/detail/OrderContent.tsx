import Button from '@/kit/controls/Button';
import type { AppNavigationObject } from '@/navigation/params';
import { useAppSelector } from '@/store/hooks';
import type { OnlineOrder } from '@/types/order';
import ReviewButton from '../ReviewButton';
import PayLater from './payment/PayLater';
import PaymentChange from './payment/PaymentChange';
import PaymentInstructions from './payment/PaymentInstructions';
import { isUnpaid } from './shipment/facts';
import ShipmentBlock from './shipment/ShipmentBlock';
import OrderSummary from './summary/OrderSummary';
import RepeatButton from './summary/RepeatButton';
import ReturnRow from './summary/ReturnRow';

interface Props {
  order: OnlineOrder;
  navigation: AppNavigationObject;
}

/** The parts of an order's page. Each part shows only when the order's state calls for it. */
export default function OrderContent({ order, navigation }: Props) {
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  return (
    <>
      <PayLater order={order} navigation={navigation} />
      <OrderSummary order={order} />
      <ReturnRow order={order} navigation={navigation} />
      {isSignedIn && !!order.review_status && (
        <ReviewButton
          reviewStatus={order.review_status}
          event="BERI_ULASAN"
          location="Detail Pesanan Saya"
          skus={order.skuList}
          names={order.productNameList}
        />
      )}
      {order.can_repeat_order && <RepeatButton order={order} navigation={navigation} />}
      {isUnpaid(order.status) && (
        <>
          <PaymentInstructions payment={order.payment} />
          <PaymentChange order={order} navigation={navigation} />
        </>
      )}
      {order.shipment.map((shipment, index) => (
        <ShipmentBlock
          // An invoice may still lack its number.
          key={shipment.invoice_no || index}
          order={order}
          shipment={shipment}
          navigation={navigation}
        />
      ))}
      {order.can_cancel_order && (
        <Button
          kind="outlined"
          fullWidth
          title="Batalkan Pesanan"
          onPress={() => navigation.navigate('CancelOrderPage', { orderData: order })}
        />
      )}
    </>
  );
}
