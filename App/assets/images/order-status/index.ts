import type { ImageRequireSource } from 'react-native';

export const orderStatus = {
  dibatalkanCheckStatusDetail:
    require('./dibatalkan-check-status-detail.webp') as ImageRequireSource,
  diprosesDiambilStatusDetail:
    require('./diproses-diambil-status-detail.webp') as ImageRequireSource,
  diprosesRegularStatusDetail:
    require('./diproses-regular-status-detail.webp') as ImageRequireSource,
  diterimaCheckStatusDetail: require('./diterima-check-status-detail.webp') as ImageRequireSource,
};
