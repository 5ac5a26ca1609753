import { linkSource } from '@/platform/linkSource';
import { openPageLink } from './openPageLink';
import { isPageLink } from './pageLinks';

/** In a browser the navigation container reads the address bar and nothing else. */
export const followRunningLinks = () => linkSource.subscribe(isPageLink, openPageLink);
