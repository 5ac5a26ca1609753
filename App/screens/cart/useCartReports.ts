import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { deviceDetails } from '@/platform/deviceDetails';
import {
  eventType,
  measurement,
  pageTypeVue,
  trackMixpanel,
  trackPageView,
} from '@/shop/analytics';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/records';
import type { Cart } from '@/types/cart';

function reportCart(cart: Cart | null) {
  if (!cart?.items) return;
  measurement.logEvent('view_cart', {
    currency: 'IDR',
    items: cart.items.map(({ sku, name, brand, prices, qty_ordered }) => ({
      item_id: sku,
      item_name: name,
      item_brand: brand,
      price: prices?.selling_price ?? 0,
      quantity: qty_ordered,
    })),
    value: cart.subtotal,
  });
}

/** Tells the analytics services that the cart was opened, looked at, and how fast it was there. */
export function useCartReports(referrerPage?: string) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const fetching = useAppSelector(({ cart }) => cart.fetching);
  const store = useStore<RootState>();
  const [opened] = useState(Date.now);
  const wasFetching = useRef(false);

  const reportPage = useEffectEvent(() =>
    trackPageView(customerId, pageTypeVue.CART, null, referrerPage),
  );
  useEffect(() => {
    reportPage();
  }, []);

  useEffect(() => {
    if (wasFetching.current && !fetching)
      trackMixpanel(eventType.CART_RENDER_TIME, {
        Device: deviceDetails.system,
        'First Time Visit Global': '0',
        Location: 'Minicart',
        'Time To Load': String((Date.now() - opened) / 1000),
      });
    wasFetching.current = fetching;
  }, [fetching, opened]);

  useFocusEffect(useCallback(() => reportCart(store.getState().cart.data), [store]));
}
