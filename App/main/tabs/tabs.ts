import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { ScreenProps, TabParams } from '@/navigation/params';
import IndexHome from '@/screens/home/IndexHome';
import { lazyScreen } from '../frame/lazyScreen';
import ProfileBar from './ProfileBar';

type Tab = {
  [Name in keyof TabParams]: {
    name: Name;
    screen: ComponentType<ScreenProps<Name>>;
    icon: ImageSourcePropType;
  };
}[keyof TabParams];

/** The five tabs, in order. */
export const tabs: Tab[] = [
  { name: 'Home', screen: IndexHome, icon: require('@/assets/images/domvela/home.webp') },
  {
    name: 'Order',
    screen: lazyScreen(() => import('@/screens/orders/IndexOrderStatusPage'), {
      title: 'Order List',
      header: { back: false },
    }),
    icon: require('@/assets/images/domvela/order-list.webp'),
  },
  {
    name: 'Store Locator',
    screen: lazyScreen(() => import('@/screens/inStore/locator/StoreLocator'), {
      title: 'Store Locator',
      header: { back: false },
    }),
    icon: require('@/assets/images/domvela/store-locator.webp'),
  },
  {
    name: 'Help Center',
    screen: lazyScreen(() => import('@/screens/help/HelpCenterPage'), {
      title: 'Help Center',
      header: { back: false },
    }),
    icon: require('@/assets/images/domvela/help-center.webp'),
  },
  {
    name: 'Profile',
    screen: lazyScreen(() => import('@/screens/profile/ProfileTabScreen'), {
      title: 'Profile',
      header: ProfileBar,
      isLikely: true,
    }),
    icon: require('@/assets/images/domvela/profile.webp'),
  },
];
