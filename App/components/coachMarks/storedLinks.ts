import { openShopLink } from '@/navigation/links/DynamicLinks';
import { keptText } from '@/platform/keep';
import { keptValues } from '@/store/kept';

const { dynamicLink } = keptValues;
const deepLink = keptText('Appsflyer Deeplink');

/** Opens the links that arrived before the app was able to open them. */
export async function openStoredLinks() {
  const address = await deepLink.read();
  const link = await dynamicLink.read();
  if (address) {
    deepLink.forget();
    openShopLink(address);
  }
  if (link?.url) {
    dynamicLink.forget();
    openShopLink(link.url);
  }
}
