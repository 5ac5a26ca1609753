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
   * The page can't be reached, its server has failed, or the system has ended it: the caller has to
   * tell the shopper. Browsers report this only for some pages.
   */
  onFailure?: () => void;
  /** Runs in each page once it has loaded; in browsers, only in pages of the app's own origin. */
  script?: string;
  userAgent?: string;
  /**
   * Keeps no data of the page. On Android, its cookies and stored data are removed only when the
   * next such page opens.
   */
  isSecret?: boolean;
  /** The shopper has chosen a video: it starts by itself and may fill the screen. */
  playsMedia?: boolean;
  style?: StyleProp<ViewStyle>;
}
