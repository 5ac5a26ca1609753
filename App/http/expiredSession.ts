import { createListeners } from '@/basics/listeners';
import type { ApiResponse } from '@/types/api';
import { readToken } from './token';

export const SESSION_EXPIRED = 'Your session is expired. Please login to access this page.';

export const isExpired = ({ data }: ApiResponse): boolean => data?.message === SESSION_EXPIRED;

const listeners = createListeners();

/** Tells when the back end has ended the customer's sign-in, whichever request found that out. */
export const onSessionExpired = listeners.add;

/** A late answer to a token that was replaced since says nothing about the new one. */
export async function checkSession(response: ApiResponse, sentHeaders?: Record<string, string>) {
  if (!isExpired(response)) return;
  const token = await readToken();
  if (sentHeaders?.authorization !== (token ? `Bearer ${token}` : undefined)) return;
  listeners.tell();
}
