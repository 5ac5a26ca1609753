import * as Clipboard from 'expo-clipboard';

/** Says whether it has worked. */
export const copyText = (text: string): Promise<boolean> =>
  Clipboard.setStringAsync(text).catch(() => false);
