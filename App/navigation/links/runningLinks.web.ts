import { linkSource } from '@/platform/linkSource';
import { openPageLink } from './openPageLink';
import { hasAppPrefix } from './pageLinks';

/** In a browser the navigation container reads the address bar and nothing else. */
export const followRunningLinks = () => linkSource.subscribe(hasAppPrefix, openPageLink);
