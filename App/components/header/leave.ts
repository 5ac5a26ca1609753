import { GoBack, Navigator, Replace } from '@/navigation/NavigationService';
import type { HeaderProps } from './headerProps';

/** Back to the screen before, or home from the first one. */
export function leave(navigation: HeaderProps['navigation']) {
  const canGoBack = (navigation ?? Navigator())?.canGoBack();
  if (canGoBack) GoBack();
  else Replace('Homepage');
}
