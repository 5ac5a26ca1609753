import { secureStorage } from '@/platform/secureStorage';

const KEY = 'access_token';

export const readToken = (): Promise<string | null> => secureStorage.getItem(KEY).catch(() => null);

export const keepToken = (token: string): Promise<void> => secureStorage.setItem(KEY, token);

export const forgetToken = (): Promise<void> => secureStorage.removeItem(KEY);
