import { linkSource } from '@/platform/linkSource';
import { dispatch } from '../NavigationService';
import { links } from './links';
import { isPageLink, prefixes } from './pageLinks';

/** Goes from the open pages to the one that a link names. */
export function openPageLink(url: string) {
  const prefix = prefixes.find((each) => url.startsWith(each));
  const state = prefix && links.getStateFromPath?.(url.slice(prefix.length), links.config);
  const action = state && links.getActionFromState?.(state, links.config);
  if (action) dispatch(action);
}

/** Opens the page of the link that has started the app. */
export function openWaitingPageLink() {
  const link = linkSource.take(isPageLink);
  if (link) openPageLink(link);
}
