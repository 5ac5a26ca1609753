import { GoBack, Navigator, Replace } from '@/navigation/NavigationService';
import type { HeaderProps } from './headerProps';

/** Back to the screen before, or home from the first one. */
export function leave(navigation: HeaderProps['navigation']) {
  // A slow phone hears of the second of two quick taps once the first has closed the page.
  if (navigation?.isFocused() === false) return;
  const canGoBack = (navigation ?? Navigator())?.canGoBack();
  if (canGoBack) GoBack();
  else Replace('Homepage');
}
