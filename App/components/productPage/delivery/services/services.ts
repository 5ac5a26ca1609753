import type { DeliveryWays } from '@/types/availability';
import type { ProductAttribute } from '@/types/product';
import type { ExpressDelivery } from '@/types/region';

const SAME_DAY = 8;
const INSTANT = [7, 23];

/** Which of the fast services deliver the product to the district. */
export function fastServices(answer?: DeliveryWays | null) {
  const hasCourier = (...ids: number[]) =>
    !!answer?.courier_list?.some(({ courier_id }) => ids.includes(courier_id));
  const { can_delivery_gosend = false, can_delivery_bluebird = false } = answer ?? {};
  return {
    sameDay: can_delivery_gosend && hasCourier(SAME_DAY),
    instant: (can_delivery_gosend || can_delivery_bluebird) && hasCourier(...INSTANT),
  };
}

/**
 * Says why no fast courier delivers the product: because of the district, if it is known to have no
 * such courier, else because of the product.
 */
export const noInstantCourier = (coverage: ExpressDelivery | null, district: string): string =>
  !coverage || coverage.same_day === '1' || coverage.instant_delivery === '1'
    ? 'Product tidak tersedia untuk pengiriman GO-SEND ke area Anda. '
    : `Maaf, saat ini layanan pengiriman GO-SEND tidak tersedia di daerah ${district.toLowerCase()}. `;

const INSTALLATION = 396;

/** "1|||Termasuk pemasangan|||Jabodetabek": the first field says if installation is included. */
export function includesInstallation(attributes?: ProductAttribute[] | null): boolean {
  const value = attributes?.find(({ attribute_id }) => attribute_id === INSTALLATION);
  const fields = value?.attribute_value?.split('|||') ?? [];
  return fields.length === 3 && ['1', '2'].includes(fields[0] ?? '');
}
