import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/store/hooks';
import { PrimaryText } from '@/theme';
import Button from '../Button';
import { scanMark, useProductDetail } from './ProductDetailContext';

/** Each of these stands in for a part until it is there. */
const placeOf = (name: string) => (_: Record<string, unknown>) => <PrimaryText>{name}</PrimaryText>;

export { default as ProductDetailImage } from '../productContent/ProductDetailImage';
export const BreadCrumb = placeOf('BreadCrumb');
export const BankInstallment = placeOf('BankInstallment');
export const ContentSpec = placeOf('ContentSpec');
export const CustomerServicePDP = placeOf('CustomerServicePDP');

/** Asks whether the variant reaches the district, which the page's button waits for. */
export function ShippingLocation(_: Record<string, unknown>) {
  const { activeVariant, quantity, route, actions } = useProductDetail();
  const district = useAppSelector(({ location }) => location.kecamatan?.kecamatan_id) ?? '7004';
  const ask = useEffectEvent(() => {
    if (activeVariant?.sku)
      actions.getProductCanDelivery(activeVariant.sku, district, quantity, scanMark(route));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew for each of them
  useEffect(() => ask(), [activeVariant, quantity]);
  return <PrimaryText>ShippingLocation</PrimaryText>;
}

export const DeliveryOption = ({
  onClickBuyNow,
}: {
  onClickBuyNow: () => void;
  route: unknown;
}) => <Button title="Pilih" onPress={() => onClickBuyNow()} />;
