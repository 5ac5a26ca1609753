import { linkSource } from '@/platform/linkSource';
import { openExternal } from '@/platform/openExternal';
import { NavigateTo } from '../NavigationService';
import type { TrackingOrigin } from '../params';
import { addressInLink, routeOfLink, routeOfShopAddress } from './linkRoutes';
import { isPageLink } from './pageLinks';

/** Opens the screen for a link of the brands. Any other link is ignored. */
export function navigateParamLinking(link?: string | null) {
  const destination = link && routeOfLink(link);
  if (destination) NavigateTo(destination);
}

const isOfShop = (link: string) => link.startsWith('https:') && !isPageLink(link);

/** Follows the shop's links that open the running app; returns a function that stops this. */
export const followLinks = () => linkSource.subscribe(isOfShop, navigateParamLinking);

/** Follows the link that started the app, or came before `followLinks` was called. */
export const followWaitingLink = () => navigateParamLinking(linkSource.take(isOfShop));

/**
 * Opens a link that the app has read itself, such as a QR code's: as a screen if the app has one
 * for it, else outside.
 */
export function openShopLink(link: string, origin?: TrackingOrigin) {
  const address = addressInLink(link);
  const destination = routeOfLink(link, origin) ?? routeOfShopAddress(address, origin);
  if (destination) NavigateTo(destination);
  else openExternal(address);
}
