import { readRecord } from '@/basics/readRecord';
import { openShopLink } from '@/navigation/links/DynamicLinks';
import { storage } from '@/platform/storage';

/** Links that came before the app could open them, and how each text names its address. */
const stored: Record<string, (text: string) => unknown> = {
  'Appsflyer Deeplink': (text) => text,
  'DynamicLink Payload': (text) => readRecord(text)?.url,
};

/** Opens each link once; a text that names none stays where it is. */
export async function openStoredLinks() {
  for (const [key, addressIn] of Object.entries(stored)) {
    try {
      const address = addressIn((await storage.getItem(key)) ?? '');
      if (!address || typeof address !== 'string') continue;
      await storage.removeItem(key);
      openShopLink(address);
    } catch {
      // The link is tried again after the next tutorial.
    }
  }
}
