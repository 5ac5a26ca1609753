import * as Linking from 'expo-linking';

/** The link that opened the app, and those opened while it runs. */
export const linkSource = {
  prefixes: [] as string[],
  getInitialURL: () => Linking.getInitialURL(),
  subscribe: (listener: (url: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
