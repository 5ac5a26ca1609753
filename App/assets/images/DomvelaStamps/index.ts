import type { ImageRequireSource } from 'react-native';

export const domvelaStamps = {
  bannerDigistamp: require('./BannerDigistamp.webp') as ImageRequireSource,
  stamp: require('./Stamp.webp') as ImageRequireSource,
  stampExchange: require('./StampExchange.webp') as ImageRequireSource,
  stampNotExchange: require('./StampNotExchange.webp') as ImageRequireSource,
  floatingIcon: require('./floatingIcon.png') as ImageRequireSource,
  iconStamp: require('./iconStamp.png') as ImageRequireSource,
  stampsConfirmation: require('./stampsConfirmation.webp') as ImageRequireSource,
  successExchange: require('./successExchange.png') as ImageRequireSource,
  voucherStampDetail: require('./voucherStampDetail.webp') as ImageRequireSource,
  voucherStampList: require('./voucherStampList.webp') as ImageRequireSource,
  voucherToStamp: require('./voucherToStamp.png') as ImageRequireSource,
};
