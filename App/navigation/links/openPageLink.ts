import { linkSource } from '@/platform/linkSource';
import { dispatch } from '../NavigationService';
import { links } from './links';
import { namesPage, prefixes } from './pageLinks';

/** Leads from what is open to the page that a link names. */
export function openPageLink(url: string) {
  const prefix = prefixes.find((each) => url.startsWith(each));
  const state = prefix && links.getStateFromPath?.(url.slice(prefix.length), links.config);
  const action = state && links.getActionFromState?.(state, links.config);
  if (action) dispatch(action);
}

/** The same for the one that has started the app. */
export function openWaitingPageLink() {
  const link = linkSource.take(namesPage);
  if (link) openPageLink(link);
}
