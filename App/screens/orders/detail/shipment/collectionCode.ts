import AppConfig from '@/config/AppConfig';
import type { OrderShipment } from '@/types/order';
import { isPickup } from './facts';

/** The address in the QR code with which the customer collects a shipment; null without a code. */
export function collectionCode(shipment: OrderShipment, orderNo: string): string | null {
  const { shipment_status, customer_pin_code: pin, invoice_no } = shipment;
  if (!isPickup(shipment)) return null;
  if (shipment_status === 'new')
    return orderNo.includes('UVRH')
      ? `${AppConfig.omsBaseURL}search?keyword=${invoice_no}&bypass_processing=yes`
      : null;
  return pin ? `${AppConfig.omsBaseURL}virtualpos?invoice_no=${invoice_no}&pin_code=${pin}` : null;
}
