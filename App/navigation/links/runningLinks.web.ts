import { linkSource } from '@/platform/linkSource';
import { dispatch } from '../NavigationService';
import { links } from './links';
import { namesPage, prefixes } from './pageLinks';

/** In a browser the navigation container reads the address bar and nothing else. */
export const followRunningLinks = () =>
  linkSource.subscribe(namesPage, (url) => {
    const prefix = prefixes.find((each) => url.startsWith(each));
    const state = prefix && links.getStateFromPath?.(url.slice(prefix.length), links.config);
    const action = state && links.getActionFromState?.(state, links.config);
    if (action) dispatch(action);
  });
