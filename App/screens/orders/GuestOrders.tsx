import { useWindowDimensions } from 'react-native';
import EmptyView from '@/kit/page/EmptyView';
import { Navigate } from '@/navigation/NavigationService';
import GuestOrderStatusForm from './GuestOrderStatusForm';

/** Finds one order for a guest, and tells how to see them all. */
export default function GuestOrders() {
  // On a low screen the picture would push the button out of sight.
  const isTall = useWindowDimensions().height > 640;
  return (
    <>
      <GuestOrderStatusForm />
      <EmptyView
        picture={isTall && require('@/assets/images/domvela/empty_order_result.webp')}
        text="Masuk untuk melihat riwayat pesanan Anda, termasuk jadwal pengiriman dan instalasi."
        action={{ title: 'Masuk', onPress: () => Navigate('Profile', { from: 'Order' }) }}
      />
    </>
  );
}
