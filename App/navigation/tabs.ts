import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { TabParams } from './params';
import TabPending from './TabPending';

interface Tab {
  name: keyof TabParams;
  screen: ComponentType;
  icon: ImageSourcePropType;
}

/** The five tabs, in order. */
export const tabs: Tab[] = [
  { name: 'Home', screen: TabPending, icon: require('@/assets/images/domvela/home.webp') },
  { name: 'Order', screen: TabPending, icon: require('@/assets/images/domvela/order-list.webp') },
  {
    name: 'Store Locator',
    screen: TabPending,
    icon: require('@/assets/images/domvela/store-locator.webp'),
  },
  {
    name: 'Help Center',
    screen: TabPending,
    icon: require('@/assets/images/domvela/help-center.webp'),
  },
  { name: 'Profile', screen: TabPending, icon: require('@/assets/images/domvela/profile.webp') },
];
