import { createListeners } from '@/basics/listeners';
import type { ApiResponse } from '@/types/api';
import { readToken } from './token';

export const SESSION_EXPIRED = 'Your session is expired. Please login to access this page.';

export const isSessionExpired = ({ data }: ApiResponse): boolean =>
  data?.message === SESSION_EXPIRED;

const listeners = createListeners();

/** Calls the listener when an answer says that the back end has ended the customer's sign-in. */
export const onSessionExpired = listeners.add;

/** Reports an expired sign-in, unless the token that was sent has been replaced since. */
export async function checkSession(response: ApiResponse, sentHeaders?: Record<string, string>) {
  if (!isSessionExpired(response)) return;
  const token = await readToken();
  if (sentHeaders?.authorization !== (token ? `Bearer ${token}` : undefined)) return;
  listeners.notify();
}
