import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePageContext } from '@/kit/context/PageContext';
import ButtonFilledGroup from '@/kit/controls/ButtonFilledGroup';
import ProgressSteps from '@/kit/progress/ProgressSteps';
import type { AppNavigationObject } from '@/navigation/params';
import OrderActions from '@/store/order';
import { useChange } from '@/store/useChange';
import { colors, radii, space } from '@/theme';
import type { OnlineOrder, OrderShipment } from '@/types/order';
import type { OrderPageContext } from '../OrderPageContext';
import ArrivalNote from './ArrivalNote';
import MoveNotice from './MoveNotice';
import PickupCode from './PickupCode';
import ShipmentDeliveryInfo from './ShipmentDeliveryInfo';
import ShipmentFees from './ShipmentFees';
import ShipmentItems from './ShipmentItems';
import ShipmentStatusHeader from './ShipmentStatusHeader';
import { shipmentProgress } from './shipmentProgress';

interface Props {
  order: OnlineOrder;
  shipment: OrderShipment;
  navigation: AppNavigationObject;
}

/** One shipment of an order: its state, its products and its costs. */
export default function ShipmentBlock({ order, shipment, navigation }: Props) {
  const { tell, tellIfGone } = usePageContext<OrderPageContext>();
  const { state, isSending, send } = useChange(OrderActions.orderStatusUpdateRequest);
  const [isProgressShown, setIsProgressShown] = useState(false);

  const confirmReceipt = () =>
    send(
      {
        shipment_id: shipment.shipment_tracking?.shipment_id,
        shipment_status: 'received',
        invoice_no: shipment.invoice_no,
      },
      (failure) =>
        failure
          ? tell?.(failure, 'error')
          : tellIfGone?.(`Terima kasih, paket ${shipment.invoice_no} sudah Anda terima`),
    );

  return (
    <View style={styles.block}>
      <View style={styles.state}>
        <ShipmentStatusHeader
          order={order}
          shipment={shipment}
          navigation={navigation}
          showProgressBar={isProgressShown}
          toggleProgressBar={() => setIsProgressShown(!isProgressShown)}
        />
        <MoveNotice order={order} shipment={shipment} navigation={navigation} />
        {isProgressShown && (
          <ProgressSteps {...shipmentProgress(shipment, order.status)} ahead="white" />
        )}
      </View>
      <ArrivalNote shipment={shipment} />
      <ShipmentDeliveryInfo order={order} shipment={shipment} />
      <PickupCode orderNo={order.order_no} shipment={shipment} />
      <View style={styles.box}>
        <ShipmentItems items={shipment.details} />
        <ShipmentFees shipment={shipment} />
        {shipment.shipment_status === 'picked' && (
          <ButtonFilledGroup
            oneButton
            text="Konfirmasi Terima Paket"
            disabledBtn={isSending || state === 'done'}
            onPressBtn={confirmReceipt}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.md, paddingTop: space.sm },
  state: {
    gap: space.md,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: colors.blueBackground,
  },
  box: {
    gap: space.md,
    padding: space.lg,
    paddingTop: space.xs,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
  },
});
