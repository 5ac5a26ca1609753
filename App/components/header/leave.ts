import { GoBack, Navigator, Replace } from '@/navigation/NavigationService';
import type { HeaderProps } from './headerProps';

/** Goes back one screen, or to the home tab if there is none to go back to. */
export function leave(navigation: HeaderProps['navigation']) {
  // On a slow phone, the second tap of a double tap may arrive after the first has closed the page.
  if (navigation?.isFocused() === false) return;
  const canGoBack = (navigation ?? Navigator())?.canGoBack();
  if (canGoBack) GoBack();
  else Replace('Homepage');
}
