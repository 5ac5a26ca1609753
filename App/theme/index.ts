export { colors } from './colors';
export { dimensions } from './dimensions';
export { fonts } from './fonts';
export { primaryStyle } from './primaryStyle';
export { ruledRow } from './ruledRow';
export { radii, shadow, space } from './steps';
export * from './texts';
