import { urlToObject } from '@/basics/urls';
import type { TrackingOrigin } from '../params';

const TRACKING = /^((itm|utm)_\w+|campaign|keyword|promo|query)$/;

/** The tracking origin in a link's query. Other keys are dropped, as anybody can write a link. */
export const originIn = (query: string): TrackingOrigin =>
  Object.fromEntries(
    Object.entries(urlToObject(query)).filter(([key, value]) => value && TRACKING.test(key)),
  );
