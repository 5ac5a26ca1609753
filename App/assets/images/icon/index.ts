import type { ImageRequireSource } from 'react-native';

export const icon = {
  instantDeliveryPcp: require('./instant-delivery-pcp.webp') as ImageRequireSource,
  orderDeliveredResult: require('./order_delivered_result.webp') as ImageRequireSource,
  orderListResult: require('./order_list_result.webp') as ImageRequireSource,
  packedResult: require('./packed_result.webp') as ImageRequireSource,
  paymentAcceptedResult: require('./payment_accepted_result.webp') as ImageRequireSource,
  samedayInstantDeliveryPdp: require('./sameday-instant-delivery-pdp.webp') as ImageRequireSource,
  sendingResult: require('./sending_result.webp') as ImageRequireSource,
};
