import type { ImageSourcePropType } from 'react-native';

type Pictures = Partial<Record<string, ImageSourcePropType>>;

/** Pictures of the stores of a brand, by the first letter of the store's code. */
export const Store: Pictures = { H: require('@/assets/images/new-retail/domvela-store.webp') };
export const Logo: Pictures = { H: require('@/assets/images/new-retail/domvela-logo.webp') };

export default { Store, Logo };
