import { Platform, Share } from 'react-native';
import type { SharedLink, ShareOutcome } from './deviceServices';

/** The phone's own sheet. Whether and where the shopper shared is not reported. */
export async function share({ title, link }: SharedLink): Promise<ShareOutcome> {
  const content = Platform.select({
    ios: { message: title, url: link, title },
    default: { message: link, title },
  });
  await Share.share(content, {
    dialogTitle: `Share : ${title}`,
    excludedActivityTypes: ['com.apple.UIKit.activity.PostToTwitter'],
  }).catch(() => {});
  return 'offered';
}
