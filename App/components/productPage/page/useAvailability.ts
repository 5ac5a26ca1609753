import { useEffect } from 'react';
import { DEFAULT_REGION } from '@/components/delivery/district/useDistrict';
import type { ProductDetailContext } from './ProductDetailContext';

/** The code of the default district in requests for the maximum stock. */
const DEFAULT_STOCK_DISTRICT = 'CGK10104KEMBANGAN';

/**
 * Loads the stock and the delivery services of the chosen variant, and loads them again when the
 * variant, the quantity or the district changes.
 */
export function useAvailability(
  page: Pick<
    ProductDetailContext,
    'activeVariant' | 'quantity' | 'destination' | 'route' | 'actions'
  >,
) {
  const { activeVariant, quantity, actions } = page;
  const { kecamatan } = page.destination.district;
  const { isScanned } = page.route.params ?? {};
  const district = kecamatan.id;
  const stockDistrict = kecamatan === DEFAULT_REGION.kecamatan ? DEFAULT_STOCK_DISTRICT : district;

  // A product that was loaded again has new variant records, so these requests are repeated.
  useEffect(() => {
    if (activeVariant?.sku) actions.getProductStock(activeVariant.sku, isScanned);
  }, [actions, activeVariant, isScanned]);

  useEffect(() => {
    if (activeVariant?.sku) actions.getMaxStock(activeVariant.sku, stockDistrict, isScanned);
  }, [actions, activeVariant, stockDistrict, isScanned]);

  useEffect(() => {
    if (activeVariant?.sku)
      actions.getProductCanDelivery(activeVariant.sku, district, quantity, isScanned);
  }, [actions, activeVariant, district, quantity, isScanned]);
}
