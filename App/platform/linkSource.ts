import * as Linking from 'expo-linking';

type Test = (link: string) => boolean;

/** The links that open the app. `isWanted` selects a kind of link; each link is reported once. */
export const linkSource = {
  prefixes: [] as string[],
  /** Returns the newest link that came before anybody subscribed to its kind. */
  take(isWanted: Test): string | null {
    const link = Linking.getLinkingURL();
    if (!link || !isWanted(link)) return null;
    Linking.clearInitialURL();
    return link;
  },
  /** Makes the screens start at the home tab. A phone reports each link only once anyway. */
  forget() {},
  subscribe(isWanted: Test, listener: (link: string) => void) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!isWanted(url)) return;
      listener(url);
      // The phone keeps the link, and would give it to `take` as well.
      linkSource.take(isWanted);
    });
    return () => subscription.remove();
  },
};
