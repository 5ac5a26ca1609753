import type { ImageRequireSource } from 'react-native';

export const domvelaOfficialStore = {
  brixActive: require('./brix-active.webp') as ImageRequireSource,
  brix: require('./brix.webp') as ImageRequireSource,
  corvenActive: require('./corven-active.webp') as ImageRequireSource,
  corven: require('./corven.webp') as ImageRequireSource,
  domvelaElectronicsActive: require('./domvela-electronics-active.webp') as ImageRequireSource,
  domvelaElectronics: require('./domvela-electronics.webp') as ImageRequireSource,
  domvelaSleepActive: require('./domvela-sleep-active.webp') as ImageRequireSource,
  domvelaSleep: require('./domvela-sleep.webp') as ImageRequireSource,
  klomActive: require('./klom-active.webp') as ImageRequireSource,
  klom: require('./klom.webp') as ImageRequireSource,
  optiquaActive: require('./optiqua-active.webp') as ImageRequireSource,
  optiqua: require('./optiqua.webp') as ImageRequireSource,
  qpmActive: require('./qpm-active.webp') as ImageRequireSource,
  qpm: require('./qpm.webp') as ImageRequireSource,
};
