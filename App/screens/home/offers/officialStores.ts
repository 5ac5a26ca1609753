import type { ImageSourcePropType } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import AppConfig from '@/config/AppConfig';

/** The pictures for a store's button: while another store is chosen, and while this one is. */
type ButtonPictures = [other: ImageSourcePropType, chosen: ImageSourcePropType];

const buttonPictures: Record<string, ButtonPictures> = {
  brix: [
    require('@/assets/images/domvela/official-store/brix.webp'),
    require('@/assets/images/domvela/official-store/brix-active.webp'),
  ],
  'domvela electronics': [
    require('@/assets/images/domvela/official-store/domvela-electronics.webp'),
    require('@/assets/images/domvela/official-store/domvela-electronics-active.webp'),
  ],
  corven: [
    require('@/assets/images/domvela/official-store/corven.webp'),
    require('@/assets/images/domvela/official-store/corven-active.webp'),
  ],
  klom: [
    require('@/assets/images/domvela/official-store/klom.webp'),
    require('@/assets/images/domvela/official-store/klom-active.webp'),
  ],
  optiqua: [
    require('@/assets/images/domvela/official-store/optiqua.webp'),
    require('@/assets/images/domvela/official-store/optiqua-active.webp'),
  ],
  'domvela sleep': [
    require('@/assets/images/domvela/official-store/domvela-sleep.webp'),
    require('@/assets/images/domvela/official-store/domvela-sleep-active.webp'),
  ],
  qpm: [
    require('@/assets/images/domvela/official-store/qpm.webp'),
    require('@/assets/images/domvela/official-store/qpm-active.webp'),
  ],
};

export const buttonPicturesOf = (title = ''): ButtonPictures | undefined => {
  const key = title.toLowerCase();
  return entryOf(buttonPictures, key);
};

/** The store for furniture made to measure. It has web pages instead of products. */
export const CUSTOM = 'QPM';

const page = (title: string, path: string, picture: ImageSourcePropType, campaign = title) => ({
  title,
  picture,
  formURL: `${AppConfig.customFurnitureURL}${path}?utm_source=domvela+apps&utm_medium=referral&utm_content=product+category&utm_campaign=qpm+${campaign.toLowerCase()}`,
});

export const customFurniture = [
  page('Home', '/details/6', require('@/assets/images/QPM/home.webp')),
  page('Wardrobe', '/details/7', require('@/assets/images/QPM/wardrobe.webp')),
  page('Bedroom', '/details/8', require('@/assets/images/QPM/bedroom.webp')),
  page('Bathroom', '/details/9', require('@/assets/images/QPM/vanity.webp')),
  page('Kitchen', '/details/10', require('@/assets/images/QPM/kitchen.webp')),
  page('Multifunction', '/details/12', require('@/assets/images/QPM/multifunction.webp')),
  page('Door', '/door', require('@/assets/images/QPM/wallboard.webp')),
];

export const customBanner: ImageSourcePropType = require('@/assets/images/QPM/banner.webp');
