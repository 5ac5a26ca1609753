import type { ImageRequireSource } from 'react-native';

export const common = {
  flashsale: require('./flashsale.webp') as ImageRequireSource,
  imageOnProgress: require('./image-on-progress.webp') as ImageRequireSource,
  inbox: require('./inbox.webp') as ImageRequireSource,
  instalasi: require('./instalasi.webp') as ImageRequireSource,
  maintenance: require('./maintenance.webp') as ImageRequireSource,
  mixedColor: require('./mixed-color.webp') as ImageRequireSource,
  mondavioLogoCopy: require('./mondavio-logo-copy.webp') as ImageRequireSource,
  noimage: require('./noimage.webp') as ImageRequireSource,
  notFound: require('./not-found.webp') as ImageRequireSource,
  notifAct01Result: require('./notif-act-01_result.webp') as ImageRequireSource,
  notifAct02Result: require('./notif-act-02_result.webp') as ImageRequireSource,
  offline: require('./offline.webp') as ImageRequireSource,
  othersColor: require('./others-color.webp') as ImageRequireSource,
  poinKosong: require('./poin-kosong.webp') as ImageRequireSource,
  reviewApp: require('./review_app.webp') as ImageRequireSource,
  stockHabis: require('./stock-habis.webp') as ImageRequireSource,
  stockInactive: require('./stock-inactive.webp') as ImageRequireSource,
  transparantColor: require('./transparant-color.webp') as ImageRequireSource,
  transparantImage: require('./transparant-image.webp') as ImageRequireSource,
  updateMobileApp: require('./update-mobile-app.webp') as ImageRequireSource,
};
