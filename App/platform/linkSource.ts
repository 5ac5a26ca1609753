import * as Linking from 'expo-linking';

type Test = (link: string) => boolean;

/** The links that open the app. A listener for one kind of link gets each of them once. */
export const linkSource = {
  prefixes: [] as string[],
  /** The newest link that came while nobody listened for its kind. */
  take(isWanted: Test): string | null {
    const link = Linking.getLinkingURL();
    if (!link || !isWanted(link)) return null;
    Linking.clearInitialURL();
    return link;
  },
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
