import type { ImageRequireSource } from 'react-native';

export const domvelaScanAndShop = {
  bagIcon: require('./bag_icon.webp') as ImageRequireSource,
  bannerScanAndShop: require('./banner_scan_and_shop.webp') as ImageRequireSource,
  bringItHome: require('./bring_it_home.webp') as ImageRequireSource,
  checkInStore: require('./check_in_store.webp') as ImageRequireSource,
  checkOut: require('./check_out.webp') as ImageRequireSource,
  checkOutPoint: require('./check_out_point.webp') as ImageRequireSource,
  payment: require('./payment.webp') as ImageRequireSource,
  scanProduct: require('./scan_product.webp') as ImageRequireSource,
  welcomeStore: require('./welcome_store.webp') as ImageRequireSource,
};
