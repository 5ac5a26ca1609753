import type { ImageRequireSource } from 'react-native';

export const orvNewRetail = {
  buktiOrvRetailOnline: require('./bukti-orv-retail-online.webp') as ImageRequireSource,
  cartOrvRetailOnline: require('./cart-orv-retail-online.webp') as ImageRequireSource,
  daftarOrvNewRetailGuide: require('./daftar-orv-new-retail-guide.webp') as ImageRequireSource,
  loginOrvNewRetailGuide: require('./login-orv-new-retail-guide.webp') as ImageRequireSource,
  scanOrvRetailOnline: require('./scan-orv-retail-online.webp') as ImageRequireSource,
  scanQrFirstGuide: require('./scan-qr-first-guide.webp') as ImageRequireSource,
  scanQrSecondGuide: require('./scan-qr-second-guide.webp') as ImageRequireSource,
};
