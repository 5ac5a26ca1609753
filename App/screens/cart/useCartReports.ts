import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInFront } from '@/kit/page/useInFront';
import { deviceDetails } from '@/platform/deviceDetails';
import {
  eventType,
  measurement,
  pageTypeVue,
  trackMixpanel,
  trackPageView,
} from '@/shop/analytics';
import { isCartPending } from '@/store/cart';
import { useAppSelector } from '@/store/hooks';
import type { Cart } from '@/types/cart';

function reportCart(cart: Cart) {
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

/** Reports to analytics that the cart was opened and viewed, and how long it took to load. */
export function useCartReports(referrerPage?: string) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const fetching = useAppSelector(({ cart }) => cart.fetching);
  const isInFront = useInFront();
  // The cart is reported once it has loaded, with the product that was just added.
  const cart = useAppSelector((state) => (isCartPending(state.cart) ? null : state.cart.data));
  const [openedAt] = useState(Date.now);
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
        'Time To Load': String((Date.now() - openedAt) / 1000),
      });
    wasFetching.current = fetching;
  }, [fetching, openedAt]);

  const isReported = useRef(false);
  useEffect(() => {
    if (!isInFront) isReported.current = false;
    else if (cart && !isReported.current) {
      isReported.current = true;
      reportCart(cart);
    }
  }, [isInFront, cart]);
}
