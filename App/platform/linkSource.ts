import * as Linking from 'expo-linking';

type Test = (link: string) => boolean;

/** The links that open the app. Who follows one kind of them gets each of these links once. */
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
      // The phone keeps it all the same.
      linkSource.take(isWanted);
    });
    return () => subscription.remove();
  },
};
