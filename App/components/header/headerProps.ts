import type { ReactNode } from 'react';
import type { AppNavigationObject, TrackingOrigin } from '@/navigation/params';

type Action = () => void;

export interface HeaderProps {
  /**
   * Tells whether the back and close buttons have a screen to return to; by default, that of the
   * screen around the bar.
   */
  navigation?: Pick<AppNavigationObject, 'canGoBack' | 'isFocused'>;

  back?: boolean;
  home?: boolean;
  /** Replaces the default action of the back button. */
  leftAction?: Action;

  /** Shown in the middle, instead of the title, logo or search entry. */
  children?: ReactNode;
  /** The logo, over which the search entry fades in with `scrollEventY` from 0 to 1. */
  stickyHeaderHome?: boolean;
  scrollEventY?: number;
  /** Any value, even false, shows the search entry. A text is the keyword in it. */
  search?: boolean | string;
  searchBarcode?: boolean;
  /** The title; by default, that of the route. */
  pageName?: string;
  logo?: boolean;

  itmData?: TrackingOrigin;
  urlKey?: string;
  categoryName?: string;
  /** Runs before the search screen opens. */
  validatepdp?: Action;

  barcode?: boolean;
  cartIcon?: boolean;
  close?: boolean;
  refresh?: boolean;
  wishlist?: boolean;
  filter?: boolean;
  /** The action of refresh and filter; replaces the default action of close. */
  rightAction?: Action;

  /** The name of the page in analytics; without it, the title. */
  pageType?: string;
  withoutBoxShadow?: boolean;
  noSafeHeader?: boolean;
  /** Adds the sheet with the ways to reach customer service. */
  help?: boolean;
}
