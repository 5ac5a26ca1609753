import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { deviceDetails } from '@/platform/deviceDetails';
import {
  eventType,
  measurement,
  pageTypeVue,
  trackMixpanel,
  trackPageView,
} from '@/shop/analytics';
import { useAppSelector } from '@/store/hooks';

/** Tells the analytics services that the cart was opened, looked at, and how fast it was there. */
export function useCartReports(referrerPage?: string) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const { data, fetching } = useAppSelector(({ cart }) => cart);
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

  const reportCart = useEffectEvent(() => {
    if (!data?.items) return;
    measurement.logEvent('view_cart', {
      currency: 'IDR',
      items: data.items.map(({ sku, name, brand, prices, qty_ordered }) => ({
        item_id: sku,
        item_name: name,
        item_brand: brand,
        price: prices?.selling_price ?? 0,
        quantity: qty_ordered,
      })),
      value: data.subtotal,
    });
  });
  useFocusEffect(useCallback(() => reportCart(), []));
}
