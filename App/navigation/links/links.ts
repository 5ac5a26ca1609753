import {
  findFocusedRoute,
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { entryOf } from '@/basics/entryOf';
import { withoutLoneSurrogates } from '@/basics/format';
import { decodeText } from '@/basics/urls';
import { linkSource } from '@/platform/linkSource';
import type { PageTarget, StackParams } from '../params';
import { originIn } from './originIn';
import { hasAppPrefix, prefixes } from './pageLinks';

const replacer = (oldText: string, newText: string) => (text: string) =>
  text.replaceAll(oldText, newText);

/** The addresses of what opens without any parameters, so that a browser can reload it. */
const tabs = {
  Order: 'order',
  'Store Locator': 'store-locator',
  'Help Center': 'help-center',
  Profile: 'profile',
};
const pages = {
  CartPage: 'cart',
  WishlistPage: 'wishlist',
  VoucherPage: 'vouchers',
  VoucherDealsPage: 'voucher-deals',
  PointPage: 'points',
  DigitalStamps: 'digital-stamps',
  AddressPage: 'addresses',
  NotificationPage: 'notifications',
};

const config = {
  initialRouteName: 'Homepage' as const,
  screens: {
    Homepage: {
      screens: { Home: { path: 'home/:redirect', parse: { redirect: String } }, ...tabs },
    },
    ...pages,
    ProductDetailPage: { path: 'pdp/:path', parse: { path: String } },
    ProductCataloguePage: {
      path: 'pcp/:path',
      parse: { path: replacer('_', '/') },
      stringify: { path: replacer('/', '_') },
    },
    AlgoliaProductCataloguePage: {
      path: 'jual/:path',
      parse: { path: replacer('-', ' ') },
      stringify: { path: replacer(' ', '-') },
    },
    PromoPage: { path: 'promopage/:path', parse: { path: String } },
  },
};

interface Named {
  path?: string;
  itemData?: { url_key?: string };
  itemDetail?: PageTarget;
}

/**
 * The part of a page's address that names what it shows. Pages that no link has opened have it too,
 * so that a browser can reload them.
 */
function pathOf({ name, params }: { name: string; params?: object }): string | undefined {
  const { path, itemData, itemDetail }: Named = params ?? {};
  if (path || !Object.hasOwn(config.screens, name)) return path;
  if (name === 'AlgoliaProductCataloguePage') return itemDetail?.search;
  // An address has no place for the company.
  if (itemDetail?.data?.company_code) return undefined;
  return itemData?.url_key ?? itemDetail?.data?.url_key;
}

type State = NavigationState | PartialState<NavigationState>;

/** How many presses of the back key lead to the home tab: from another tab, there is one more. */
const stepsBack = ({ routes }: State) =>
  routes.length - 1 + routes.filter(({ state }) => state?.index).length;

const addresses: Record<string, string> = { ...tabs, ...pages };

/** Links of the app's own scheme. A link that names no screen opens the home tab. */
export const links: LinkingOptions<StackParams> = {
  prefixes,
  config,
  getInitialURL: () => linkSource.take(hasAppPrefix),
  subscribe: (listener) => linkSource.subscribe(hasAppPrefix, listener),
  getStateFromPath: (link, options) => {
    // The navigation would make a parameter of each key of the query.
    const [path = '', query = ''] = withoutLoneSurrogates(link).split(/\?(.*)/);
    const state = getStateFromPath(path, options);
    if (!state) return { routes: [{ name: 'Homepage' }] };
    if (!query) return state;
    const itmParameter = originIn(decodeText(query) ?? '');
    const routes = state.routes.map((page) =>
      page.params ? { ...page, params: { ...page.params, itmParameter } } : page,
    );
    return { ...state, routes };
  },
  getActionFromState: (state, options) => {
    const action = getActionFromState(state, options);
    // An open page must not keep what it was opened with before.
    return action?.type === 'NAVIGATE'
      ? { ...action, payload: { ...action.payload, merge: false } }
      : action;
  },
  getPathFromState: (state: State, options) => {
    const top = state.routes.at(-1);
    const path = top && pathOf(top);
    if (top && path)
      return getPathFromState({ routes: [{ name: top.name, params: { path } }] }, options);
    const address = entryOf(addresses, findFocusedRoute(state)?.name ?? '');
    if (address) return `/${address}`;
    // Each place in the stack needs an address of its own: going back by several screens finds the
    // entry of the browser's history by it.
    const steps = stepsBack(state);
    return steps ? `/?${steps}` : '/';
  },
};
