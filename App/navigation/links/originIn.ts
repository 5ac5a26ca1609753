import { urlToObject } from '@/basics/urls';
import type { TrackingOrigin } from '../params';

const TRACKING = /^((itm|utm)_\w+|campaign|keyword|promo|query)$/;

/** Where a journey began, as the query of a link says it. Anybody can write its other keys. */
export const originIn = (query: string): TrackingOrigin =>
  Object.fromEntries(
    Object.entries(urlToObject(query)).filter(([key, value]) => value && TRACKING.test(key)),
  );
