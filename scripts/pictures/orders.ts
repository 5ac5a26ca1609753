import { at, oval, shade } from '../../backend/pictures/shapes';
import { plainFace } from './faces';
import { disc, type Pictures, sign, spot, wide } from './frames';
import { icon } from './icons';
import { faint, green, grey, red, sky, white, yellow } from './palette';
import { housePin, scenes } from './scenes';

const strong = shade(green, -0.2);

const steps = {
  order_list_result: 'order-list',
  payment_accepted_result: 'card',
  packed_result: 'parcel',
  sending_result: 'truck',
  order_delivered_result: 'home',
};

const returnSteps = {
  verification: 'shield',
  schedule: 'calendar',
  return: 'back',
  success: 'check',
};

/** Pictures for the statuses of orders, deliveries and returns. */
export const orders: Pictures = {
  'order-status/diproses-regular-status-detail.webp': disc('truck', sky, 129),
  'order-status/diproses-diambil-status-detail.webp': disc('bag', yellow, 129),
  'order-status/dibatalkan-check-status-detail.webp': disc('cross', red, 129),
  'order-status/diterima-check-status-detail.webp': disc('check', strong, 129),
  'domvela/status-pemesanan-pesanan-diterima.png': sign(icon('clock', shade(yellow, -0.1)), 60),
  'domvela/status-pemesanan-dikemas.png': sign(icon('parcel', sky), 60),
  'domvela/status-pemesanan-selesai.png': sign(icon('check', strong), 60),
  ...Object.fromEntries(
    Object.entries(steps).map(([name, drawing]) => [`icon/${name}.webp`, disc(drawing, sky)]),
  ),
  ...Object.fromEntries(
    Object.entries(returnSteps).flatMap(([name, drawing]) => [
      [`domvela/refund_step_indicator/${name}.webp`, disc(drawing, sky)],
      [`domvela/refund_step_indicator/${name}_deactive.webp`, disc(drawing, '#E0E6ED', 120, grey)],
    ]),
  ),

  'domvela/home_marker.webp': wide(115, 147, housePin, 150),
  'domvela/installer_marker.webp': wide(
    120,
    120,
    oval(60, 60, 59, 59, faint) +
      oval(60, 60, 56, 56, white) +
      oval(60, 60, 49, 49, sky) +
      at(24, 24, 3, icon('tools')),
    150,
  ),
  'domvela/kurang_result.webp': wide(120, 120, plainFace(1), 180),
  'domvela/cukup_result.webp': wide(120, 120, plainFace(3), 180),
  'domvela/baik_result.webp': wide(120, 120, plainFace(5), 180),

  'domvela/waiting_for_delivery_result.webp': spot(scenes.delivery),
  'domvela/no_delivery_result.webp': spot(scenes.noDelivery),
  'domvela/no_installment_result.webp': spot(scenes.noInstallation),
  'domvela/empty_order_result.webp': spot(scenes.emptyOrder),
};
