import { decodeText, urlToObject } from '@/basics/urls';
import AppConfig from '@/config/AppConfig';
import type { PaymentParams } from '@/navigation/params';
import { isSafePage } from '@/shop/urls';

const ROOT = AppConfig.developmentENV === 'stg' ? AppConfig.stgPaymentURL : AppConfig.paymentURL;

/** The address of the payment service's page; empty if the screen's parameters lead to none. */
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

/** How a payment has ended once the shopper reaches `address`; null if it goes on. */
export function paymentEnd(address: string): PaymentEnd {
  const [page] = address.split(/[?#]/);
  if (page === `${ROOT}/left`) return 'left';
  const { order_id } = urlToObject(address);
  return page === `${ROOT}/finish` && order_id ? { order: decodeText(order_id) ?? order_id } : null;
}
