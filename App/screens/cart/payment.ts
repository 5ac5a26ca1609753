import { decodeText, urlToObject } from '@/basics/urls';
import AppConfig from '@/config/AppConfig';
import type { PaymentParams } from '@/navigation/params';
import { isSafePage } from '@/shop/urls';

const ROOT = AppConfig.developmentENV === 'stg' ? AppConfig.stgPaymentURL : AppConfig.paymentURL;

/** The payment service's page for what the screen was opened with; empty when there is none. */
export function paymentAddress(params: PaymentParams = {}): string {
  const { redirectUrl, cart_id, payment_cart_id, changePayment, utmParameter } = params;
  if (redirectUrl) return isSafePage(redirectUrl) ? redirectUrl : '';
  const id = cart_id ?? payment_cart_id;
  if (!id) return '';
  const query = [
    `cart_id=${encodeURIComponent(id)}`,
    changePayment && 'change_payment=1',
    utmParameter,
  ];
  return `${ROOT}?${query.filter(Boolean).join('&')}`;
}

type PaymentEnd = { order: string } | 'left' | null;

/** Whether a page that was reached ends the payment: with an order, or without one. */
export function paymentEnd(address: string): PaymentEnd {
  const [place] = address.split(/[?#]/);
  if (place === `${ROOT}/left`) return 'left';
  const { order_id } = urlToObject(address);
  return place === `${ROOT}/finish` && order_id
    ? { order: decodeText(order_id) ?? order_id }
    : null;
}
