import { useEffect } from 'react';
import { DEFAULT_REGION } from '@/components/delivery/district/useDistrict';
import type { ProductDetailContext } from './ProductDetailContext';

/** The default district, as those who count the stock call it. */
const DEFAULT_STOCK_DISTRICT = 'CGK10104KEMBANGAN';

/**
 * Asks what is left of the chosen variant and how it gets to the shopper: once there is a variant,
 * and again whenever the variant, the quantity or the district is another one.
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

  // The variants of a product that was loaded anew are new records: they are asked about again.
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
