import type { ImageRequireSource } from 'react-native';

export const newRetail = {
  domvelaLogo: require('./domvela-logo.webp') as ImageRequireSource,
  domvelaStore: require('./domvela-store.webp') as ImageRequireSource,
  qrCodeNotFound: require('./qr-code-not-found.webp') as ImageRequireSource,
};
