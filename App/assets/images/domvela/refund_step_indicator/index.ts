import type { ImageRequireSource } from 'react-native';

export const domvelaRefundStepIndicator = {
  return: require('./return.webp') as ImageRequireSource,
  returnDeactive: require('./return_deactive.webp') as ImageRequireSource,
  schedule: require('./schedule.webp') as ImageRequireSource,
  scheduleDeactive: require('./schedule_deactive.webp') as ImageRequireSource,
  success: require('./success.webp') as ImageRequireSource,
  successDeactive: require('./success_deactive.webp') as ImageRequireSource,
  verification: require('./verification.webp') as ImageRequireSource,
  verificationDeactive: require('./verification_deactive.webp') as ImageRequireSource,
};
