import { AppRegistry } from 'react-native';

export function start() {
  // Written out, so that other builds drop the module together with the branch.
  if (process.env.EXPO_PUBLIC_SAMPLE === '1') require('./platform/sampleDevice');
  AppRegistry.runApplication('Domvela', { rootTag: document.getElementById('root') });
}
