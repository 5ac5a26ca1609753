import { linkSource } from '@/platform/linkSource';
import { openPageLink } from './openPageLink';
import { namesPage } from './pageLinks';

/** In a browser the navigation container reads the address bar and nothing else. */
export const followRunningLinks = () => linkSource.subscribe(namesPage, openPageLink);
