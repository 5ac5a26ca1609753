import { deviceDetails } from '@/platform/deviceDetails';
import { getAppsFlyerUID, getDistinctIdMixpanel, getToken } from '@/shop/analytics';
import { paymentCart } from '@/shop/paymentCart';
import type { StampExchange, StampExchangeProduct } from '@/types/membership';
import type { Id } from '@/types/readers';

interface Choice {
  program: Id;
  amount: number;
  product: StampExchangeProduct;
  cartId: string | null;
}

/** A value that the phone can't give is sent as null. */
const orNull = (value: Promise<string | null | undefined>) =>
  value.then((found) => found || null).catch(() => null);

/** The request that exchanges stamps for a discount on a product. */
export async function exchangeOrder({
  program,
  amount,
  product,
  cartId,
}: Choice): Promise<StampExchange> {
  const [device_token, payment_cart_id, appsflyer_id, customer_user_id] = await Promise.all(
    [getToken(), paymentCart.id(), getAppsFlyerUID(), getDistinctIdMixpanel()].map(orNull),
  );
  return {
    business_unit: 'domvela',
    stamp: {
      config_digital_stamps_id: program,
      product_digital_stamps_id: product.product_digital_stamps_id,
    },
    cart: {
      sku: product.sku,
      stamp_used: amount,
      stamp_discount: product.discount,
      minicart_id: cartId,
      device: `domvela-${deviceDetails.system}`,
      device_token: device_token ?? null,
      payment_cart_id: payment_cart_id ?? null,
      analytics: {
        appsflyer: {
          appsflyer_id: appsflyer_id ?? null,
          customer_user_id: customer_user_id ?? null,
        },
      },
    },
  };
}
