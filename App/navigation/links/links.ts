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
import { isPageLink, prefixes } from './pageLinks';

const replacer = (oldText: string, newText: string) => (text: string) =>
  text.replaceAll(oldText, newText);

/** The addresses of tabs and pages without parameters, so that a browser can reload them. */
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
  const { url_key, company_code } = itemDetail?.data ?? {};
  // The address can contain neither another company than the shop's own nor a keyword.
  if ((company_code && company_code !== 'NWK') || url_key?.startsWith('jual/')) return undefined;
  return itemData?.url_key ?? url_key;
}

type State = NavigationState | PartialState<NavigationState>;

/** How many presses of the back key lead to the home tab; another tab needs one more. */
const stepsBack = ({ routes }: State) =>
  routes.length - 1 + routes.filter(({ state }) => state?.index).length;

const addresses: Record<string, string> = { ...tabs, ...pages };

/** Links of the app's own scheme. A link to an unknown page opens the home tab. */
export const links: LinkingOptions<StackParams> = {
  prefixes,
  config,
  getInitialURL: () => linkSource.take(isPageLink),
  subscribe: (listener) => linkSource.subscribe(isPageLink, listener),
  getStateFromPath: (link, options) => {
    // With the query, the navigation would turn each of its keys into a parameter.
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
    // A page that is open already must not keep its old parameters.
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
    // Each screen in the stack needs an address of its own: by it, going back several screens finds
    // the entry in the browser's history.
    const steps = stepsBack(state);
    return steps ? `/?${steps}` : '/';
  },
};
