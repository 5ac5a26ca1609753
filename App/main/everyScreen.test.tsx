import { format } from 'node:util';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { HeaderProps } from '@/components/header/headerProps';
import AppConfig from '@/config/AppConfig';
import type { Destination } from '@/navigation/destination';
import { routeOfShopAddress } from '@/navigation/links/linkRoutes';
import { routeOfPush } from '@/navigation/notifications/pushRoutes';
import type { StackParams } from '@/navigation/params';
import { storage } from '@/platform/storage';
import AuthActions from '@/store/auth';
import CartActions from '@/store/cart';
import { keptRows } from '@/store/kept';
import type { LoggedRequest } from '../../backend/control';
import { createTestStore } from '../../scripts/test/appStore';
import { routeParams } from '../../scripts/test/routeParams';
import { screenReaderFaults, type View } from '../../scripts/test/screenReader';
import AppNavigation from './AppNavigation';
import { routes } from './routes';
import { tabs } from './tabs/tabs';

const { default: MockNativeMethods } = jest.requireActual(
  '@react-native/jest-preset/jest/MockNativeMethods',
);

const mockOpened: { name: string; params?: object } = { name: '' };
jest.mock('@/navigation/links/links', () => ({
  links: {
    prefixes: ['domvela://'],
    getInitialURL: () => 'domvela://opened',
    getStateFromPath: () => ({ routes: [{ name: 'Homepage' }, { ...mockOpened }] }),
  },
}));
// Below another screen the tabs are of no interest.
jest.mock('./tabs/HomeTabNavigator', () => {
  const { useIsFocused } = jest.requireActual('@react-navigation/native');
  const { default: Tabs } = jest.requireActual('./tabs/HomeTabNavigator');
  return (props: object) => useIsFocused() && <Tabs {...props} />;
});
// If a screen's code can't be loaded, the test fails. The real page would offer a retry.
jest.mock('./frame/lazyScreen', () => {
  const { lazyScreen } = jest.requireActual('./frame/lazyScreen');
  return {
    lazyScreen: (load: () => Promise<unknown>, options: object) =>
      lazyScreen(() => load().catch(console.error), options),
  };
});
jest.mock('@/navigation/likelyScreens', () => ({ likelyScreens: [], prepareScreens() {} }));
/** What the bars of the opened screen showed, each kind once. */
const mockBars = new Set<string>();
jest.mock('@/components/header/HeaderBar', () => {
  const { useRoute } = jest.requireActual('@react-navigation/native');
  const { default: HeaderBar } = jest.requireActual('@/components/header/HeaderBar');
  const controls = ['back', 'home', 'barcode', 'cartIcon', 'close', 'refresh', 'wishlist'] as const;
  return (props: HeaderProps) => {
    const middle = props.children || props.search !== undefined ? 'search' : props.pageName;
    const shownParts = [middle, ...controls.filter((name) => props[name])];
    if (useRoute().name === mockOpened.name) mockBars.add(shownParts.join());
    return <HeaderBar {...props} />;
  };
});

type Case = [title: string, name: keyof StackParams, params?: object];
const names = Object.keys(routes) as (keyof StackParams)[];
const params = routeParams(new Date());
const cases: Case[] = [
  ...tabs.map(({ name }): Case => [`the tab ${name}`, 'Homepage', { screen: name }]),
  ...names.slice(1).map((name): Case => [name, name, params[name]]),
];

/** Every object has a property of this name, which a careless look-up finds. */
const word = 'constructor';
const pushPages = ['product', 'catalog', 'promo', 'confirmation', 'order-detail', 'order-refund'];
const linkPages = ['pdp', 'c', 'jual', 'promopage', 'confirmation'];
const wordParams = { url_key: word, company_code: word, category_id: word, promo_type: word };
const wordDestinations: (Destination | null)[] = [
  ...pushPages.map((page_type) =>
    routeOfPush({ ...wordParams, page_type, user_email: word, source: word, campaign: word }),
  ),
  ...linkPages.map((page) =>
    routeOfShopAddress(
      `${AppConfig.baseURL}${page}/${word}/${word}?itm_source=${word}&promo=${word}`,
    ),
  ),
  { route: 'AlgoliaProductCataloguePage', params: { path: word } },
  { route: 'PromoPage', params: { itemDetail: { data: wordParams } } },
  { route: 'ZimoStatic', params: { itemDetail: { data: wordParams } } },
  { route: 'StaticPage', params: { itemDetail: { data: wordParams } } },
];
const wordCases = wordDestinations.map(
  (page): Case => [
    `${page?.route} ${JSON.stringify(page?.params)}`,
    page?.route as keyof StackParams,
    page?.params,
  ],
);

/** More than any screen sends, unless it repeats them without end. */
const MAX_REQUESTS = 100;

/** All rendered views, from the outside in. */
const viewsIn = (tree: View | View[] | string | null): View[] => {
  if (!tree || typeof tree === 'string') return [];
  if (Array.isArray(tree)) return tree.flatMap(viewsIn);
  return [tree, ...(tree.children ?? []).flatMap(viewsIn)];
};

/** On phones, the app crashes on a string outside of a `Text`. */
const strayTexts = (views: View[]) =>
  views.flatMap(({ type, children }) =>
    (children ?? []).flatMap((child) =>
      typeof child === 'string' && type !== 'Text' ? `"${child}" is in no text` : [],
    ),
  );

/** Beside a field, the first tap in a list has to do more than close the keyboard. */
const lostTaps = (views: View[]) =>
  views.some(({ type }) => type === 'TextInput')
    ? views
        .filter(({ type, props }) => type === 'RCTScrollView' && !props.keyboardShouldPersistTaps)
        .map((list) => {
          const text = viewsIn(list).find(({ type }) => type === 'Text')?.children;
          return `The list around "${text}" needs keyboardShouldPersistTaps`;
        })
    : [];

const layout = { x: 0, y: 0, width: 390, height: 200 };
const toEnd = {
  contentOffset: { x: 0, y: 1000 },
  contentSize: { width: 390, height: 1844 },
  layoutMeasurement: { width: 390, height: 844 },
};

/** Tells views their size, as a phone does. */
function layOut(views: View[]) {
  for (const { props } of views) props.onLayout?.({ nativeEvent: { layout }, persist() {} });
}

/** Some parts load only when the shopper scrolls to them. */
function scroll(views: View[]) {
  for (const { props } of views) props.onScroll?.({ nativeEvent: toEnd, timeStamp: 0 });
}

/** Waits until the screen sends no more requests; returns the faults in all that it rendered. */
async function settle(requests: () => Promise<LoggedRequest[]>) {
  const faults = new Set<string>();
  let knownCount = -1;
  let hasScrolled = false;
  for (let quietRounds = 0; quietRounds < 3; ) {
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    const tree = screen.toJSON();
    const views = viewsIn(tree);
    for (const fault of [...strayTexts(views), ...lostTaps(views), ...screenReaderFaults(tree)])
      faults.add(fault);
    await act(async () => layOut(views));
    const sentRequests = await requests();
    const isQuiet =
      sentRequests.length === knownCount && sentRequests.every(({ status }) => status !== null);
    quietRounds = isQuiet ? quietRounds + 1 : 0;
    knownCount = sentRequests.length;
    if (quietRounds === 2 && !hasScrolled) {
      await act(async () => scroll(views));
      hasScrolled = true;
      quietRounds = 0;
    }
    if (knownCount > MAX_REQUESTS)
      throw new Error(
        `It sends requests without end, the last one to ${sentRequests.at(-1)?.path}`,
      );
  }
  return [...faults];
}

MockNativeMethods.measureInWindow.mockImplementation((tell: (...place: number[]) => void) =>
  tell(...Object.values(layout)),
);
const errorLog = jest.spyOn(console, 'error').mockImplementation(() => {});

beforeAll(() => {
  // A screen may change while the test waits.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
});

beforeEach(async () => {
  // Each test has a new back end, which doesn't know the cart and the customer of the last one.
  await Promise.all([storage.removeItem('minicart_id'), ...keptRows.map(({ forget }) => forget())]);
  errorLog.mockClear();
  mockBars.clear();
});

describe.each([
  ['a guest', undefined],
  ['a member', 'rina@example.test'],
])('%s sees', (_, email) => {
  test.each([...cases, ...wordCases])('%s', async (_, name, params) => {
    const { backend, store, ask } = createTestStore();
    if (email) {
      const credentials = { email, password: 'rumahku123' };
      await ask(AuthActions.authRequest(credentials), ({ user }) => user.user);
    }
    const items = [{ sku: '10000001', qty_ordered: 1, is_checked: true }];
    await ask(CartActions.cartUpdateRequest({ items }), ({ cart }) => !cart.fetching && cart.data);

    Object.assign(mockOpened, { name, params });
    render(
      <Provider store={store}>
        <AppNavigation navigationInstrumentation={{ registerNavigationContainer() {} }} />
      </Provider>,
    );
    expect(await settle(backend.requests)).toEqual([]);
    // The bar stays the same when the screen's code has loaded.
    expect([...mockBars].slice(1)).toEqual([]);
    await screen.unmountAsync();
    expect(errorLog.mock.calls.map((values) => format(...values))).toEqual([]);
  });
});
