import type { ImageRequireSource } from 'react-native';

export const deliveryLogo = {
  instantDeliveryPdpActive: require('./instant-delivery-pdp-active.webp') as ImageRequireSource,
  instantDeliveryPdpInactive: require('./instant-delivery-pdp-inactive.webp') as ImageRequireSource,
  ownfleetDomvelaActive: require('./ownfleet-domvela-active.webp') as ImageRequireSource,
  ownfleetDomvelaInactive: require('./ownfleet-domvela-inactive.webp') as ImageRequireSource,
  regulerActive: require('./reguler-active.webp') as ImageRequireSource,
  regulerInactive: require('./reguler-inactive.webp') as ImageRequireSource,
  sameDayActive: require('./same-day-active.webp') as ImageRequireSource,
  sameDayInactive: require('./same-day-inactive.webp') as ImageRequireSource,
};
