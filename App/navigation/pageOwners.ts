import { type Id, isSameId } from '@/types/readers';

/**
 * The customer of each page, by the key of its route. Closed pages stay in it, because a browser's
 * history leads back to them.
 */
const owners = new Map<string, Id>();

/** A page belongs to the customer who is the first to be signed in while it is open. */
export function keepOwner(routeKey: string, customer: Id) {
  if (!owners.has(routeKey)) owners.set(routeKey, customer);
}

export const ownerOf = (routeKey = '') => owners.get(routeKey);

export const isOpenFor = (customer: Id | undefined, routeKey?: string): boolean =>
  isSameId(ownerOf(routeKey) ?? customer, customer);
