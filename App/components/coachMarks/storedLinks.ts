import { openShopLink } from '@/navigation/links/DynamicLinks';
import { keptText } from '@/platform/keep';
import { keptValues } from '@/store/kept';

const { dynamicLink } = keptValues;
const deepLink = keptText('Appsflyer Deeplink');

/** Opens each link that came before the app could; one that can't be forgotten would open for ever. */
export async function openStoredLinks() {
  const address = await deepLink.read();
  if (address && (await deepLink.forget())) openShopLink(address);
  const link = await dynamicLink.read();
  if (link?.url && (await dynamicLink.forget())) openShopLink(link.url);
}
