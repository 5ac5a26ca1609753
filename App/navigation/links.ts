import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { linkSource } from '@/platform/linkSource';
import type { StackParams } from './params';

const replaced = (searched: string, put: string) => (text: string) =>
  text.replaceAll(searched, put);

const config = {
  initialRouteName: 'Homepage' as const,
  screens: {
    Homepage: { screens: { Home: { path: 'home/:redirect', parse: { redirect: String } } } },
    ProductDetailPage: { path: 'pdp/:path', parse: { path: String } },
    ProductCataloguePage: {
      path: 'pcp/:path',
      parse: { path: replaced('_', '/') },
      stringify: { path: replaced('/', '_') },
    },
    AlgoliaProductCataloguePage: {
      path: 'jual/:path',
      parse: { path: replaced('-', ' ') },
      stringify: { path: replaced(' ', '-') },
    },
    PromoPage: { path: 'promopage/:path', parse: { path: String } },
  },
};

/** Links of the app's own scheme. A link that names no screen opens the home tab. */
export const links: LinkingOptions<StackParams> = {
  prefixes: ['domvela://app', ...linkSource.prefixes],
  config,
  getInitialURL: linkSource.getInitialURL,
  subscribe: linkSource.subscribe,
  getStateFromPath: (path, options) => {
    const [section] = path.replace(/^\/+/, '').split('/');
    return ['home', 'pdp', 'pcp', 'jual', 'promopage'].includes(section ?? '')
      ? getStateFromPath(path, options)
      : { routes: [{ name: 'Homepage' }] };
  },
  getPathFromState: (state: NavigationState | PartialState<NavigationState>, options) => {
    const top = state.routes.at(-1);
    const path = top?.params && 'path' in top.params ? top.params.path : undefined;
    return top && path
      ? getPathFromState({ routes: [{ name: top.name, params: { path } }] }, options)
      : '/';
  },
};
