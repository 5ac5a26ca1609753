import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContextProvider } from '@/kit/context/PageContext';
import ShippingLocation from './delivery/ShippingLocation';
import { checkOwnFleet } from './delivery/services/ownFleet';
import { useProductDetail } from './page/ProductDetailContext';

/**
 * How the product is delivered. While the data of another variant or quantity is loading, the old
 * answers stay on the screen, faded, so that nothing moves.
 */
export default function ProductDelivery() {
  const page = useProductDetail();
  const { payload, stock, canDelivery, fetchingStock, fetchingCanDelivery } = page;
  const fetching = fetchingStock || fetchingCanDelivery;
  const [lastAnswers, setLastAnswers] = useState({ stock, canDelivery });
  if (!fetching && (lastAnswers.stock !== stock || lastAnswers.canDelivery !== canDelivery))
    setLastAnswers({ stock, canDelivery });

  return (
    <ContextProvider value={{ ...page, ...lastAnswers }}>
      <View aria-busy={fetching} style={fetching && styles.loading}>
        <ShippingLocation
          ownFleet={checkOwnFleet(payload, lastAnswers.stock, lastAnswers.canDelivery)}
        />
      </View>
    </ContextProvider>
  );
}

const styles = StyleSheet.create({
  loading: { opacity: 0.6, pointerEvents: 'none' },
});
