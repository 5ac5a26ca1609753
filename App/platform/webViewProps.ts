import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewRef {
  goBack(): void;
  reload(): void;
}

export interface WebPage {
  url: string;
  canGoBack: boolean;
}

export interface WebViewProps {
  ref?: Ref<WebViewRef>;
  url: string;
  /** Names the page for screen readers. */
  title: string;
  /** Decides on each page before it loads; false keeps the one that is shown. */
  shouldLoad?: (url: string) => boolean;
  /** Each page that the view has come to. */
  onNavigation?: (page: WebPage) => void;
  onLoadEnd?: () => void;
  /**
   * The page can't be reached, its server has failed, or the system has ended it; the caller says
   * so. Browsers know it only of some pages.
   */
  onFailure?: () => void;
  /** Runs in each page once it has loaded; a browser allows that for pages of the app's own origin. */
  script?: string;
  userAgent?: string;
  /**
   * Nothing of the page stays. On Android its cookies do until the next such page begins, and what its
   * scripts have stored.
   */
  isSecret?: boolean;
  /** The shopper has asked for a film: it starts by itself and may fill the screen. */
  playsMedia?: boolean;
  style?: StyleProp<ViewStyle>;
}
