import { PrimaryText } from '@/theme';

/** Each of these stands in for a part until it is there. */
const placeOf = (name: string) => (_: Record<string, unknown>) => <PrimaryText>{name}</PrimaryText>;

export { default as ProductDetailImage } from '../productContent/ProductDetailImage';
export const BreadCrumb = placeOf('BreadCrumb');
export const BankInstallment = placeOf('BankInstallment');
export const ContentSpec = placeOf('ContentSpec');
export const CustomerServicePDP = placeOf('CustomerServicePDP');

export { default as DeliveryOption } from '../delivery/DeliveryOption';
export { default as ShippingLocation } from '../delivery/ShippingLocation';
