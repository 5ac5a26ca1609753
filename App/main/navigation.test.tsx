import type { NavigationState, PartialState } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { formStates } from '@/kit/page/persistedState';
import { links } from '@/navigation/links/links';
import {
  GetState,
  GoBack,
  Navigate,
  NavigateTo,
  navigationRef,
  Push,
  Reopen,
  Replace,
} from '@/navigation/NavigationService';
import { signInPage } from '@/navigation/notifications/pushRoutes';
import { openContent } from '@/navigation/openContent';
import { keepOwner } from '@/navigation/rootRouter';
import { keptValues } from '@/store/kept';
import OrderActions from '@/store/order';
import { storeReducer } from '@/store/records';
import type { OnlineOrder } from '@/types/order';
import { turnApp } from '../../scripts/test/turnApp';
import AppNavigation from './AppNavigation';

// The screens themselves are of no interest here.
jest.mock('./routes', () => {
  const { routes } = jest.requireActual('./routes');
  const { default: Header } = jest.requireActual('@/components/header/HeaderComponent');
  const Screen = () => <Header back />;
  const names = Object.keys(routes).map((name) => [name, { screen: Screen }]);
  return { routes: { ...Object.fromEntries(names), Homepage: routes.Homepage } };
});
jest.mock('./tabs/tabs', () => {
  const { tabs } = jest.requireActual('./tabs/tabs');
  const { View } = jest.requireActual('react-native');
  const Screen = ({ route }: { route: { name: string } }) => <View testID={route.name} />;
  return { tabs: tabs.map((tab: object) => ({ ...tab, screen: Screen })) };
});

type Routes = (NavigationState | PartialState<NavigationState>)['routes'];

/** The open routes with their parameters, the lowest first; a tab stands for "Homepage". */
const openPages = (
  routes: Routes = navigationRef.current?.getRootState()?.routes ?? [],
): string[] =>
  routes.map(({ name, params, state }) => {
    if (state) return openPages([state.routes[state.index ?? 0]] as Routes).join();
    const { routeKey, path, itemDetail, ...others } = { ...params } as Record<string, unknown>;
    return [name, routeKey, path, itemDetail && 'detail', ...Object.keys(others)]
      .filter(Boolean)
      .join(' ');
  });

const instrumentation = { registerNavigationContainer: jest.fn() };

const start = async (store = legacy_createStore(storeReducer)) => {
  render(
    <Provider store={store}>
      <AppNavigation navigationInstrumentation={instrumentation} />
    </Provider>,
  );
  await waitFor(() => expect(openPages()[0]).toBe('Home'));
};

test('calls before the container is ready run in order once it is, except `GoBack`', async () => {
  GoBack();
  Navigate('SearchPage');
  Push('ProductDetailPage', { path: 'sofa' }, 'PDP-1');
  GoBack();
  expect(GetState()).toBeUndefined();
  await start();
  expect(openPages()).toEqual(['Home', 'SearchPage', 'ProductDetailPage PDP-1 sofa']);
});

test.each<[string, () => void, string[]]>([
  [
    'an open route is returned to and keeps its parameters',
    () => {
      Navigate('SearchPage', { searchKeyword: 'sofa' });
      Navigate('CartPage');
      Navigate('SearchPage', { referrerPage: 'CartPage' });
    },
    ['Home', 'SearchPage searchKeyword referrerPage'],
  ],
  [
    'the newest list that is open can be returned to, and then shows something else',
    () => {
      Navigate('ProductCataloguePage', { path: 'sofa', parentData: [{ name: 'Ruang Tamu' }] });
      Push('ProductCataloguePage', { path: 'bed', referrerPage: 'SearchPage' }, 'PCP-1');
      Navigate('SearchPage');
      Reopen('ProductCataloguePage', { itemDetail: {} });
    },
    ['Home', 'ProductCataloguePage sofa parentData', 'ProductCataloguePage detail'],
  ],
  [
    'an open page that a link or notification names forgets what it was opened with',
    () => {
      Navigate('ScanPage', { scanType: 'barcode' });
      Navigate('CartPage');
      NavigateTo({ route: 'ScanPage', params: { itemData: 'H101' } });
    },
    ['Home', 'ScanPage itemData'],
  ],
  [
    'a link of the app itself makes an open page forget what it was opened with',
    () => {
      Navigate('CartPage', { AddToCartButton: true });
      Navigate('SearchPage');
      const state = links.getStateFromPath?.('/cart', links.config);
      const action = state && links.getActionFromState?.(state, links.config);
      if (action) navigationRef.dispatch(action);
    },
    ['Home', 'CartPage'],
  ],
  [
    'a route with two keys is open twice',
    () => {
      Push('ProductDetailPage', { path: 'sofa' }, 'PDP-1');
      Push('ProductDetailPage', { path: 'bed' }, 'PDP-2');
    },
    ['Home', 'ProductDetailPage PDP-1 sofa', 'ProductDetailPage PDP-2 bed'],
  ],
  [
    'a key that is open leads back to its route',
    () => {
      Push('ProductDetailPage', { path: 'sofa' }, 'PDP-1');
      Push('ProductDetailPage', { path: 'bed' }, 'PDP-2');
      Push('ProductDetailPage', {}, 'PDP-1');
    },
    ['Home', 'ProductDetailPage PDP-1 sofa'],
  ],
  [
    'a campaign that is open under its key is returned to',
    () => {
      Push('ZimoStatic', {}, 'Campaign-1');
      Push('ZimoStatic', {}, 'Campaign-2');
      Push('ZimoStatic', {}, 'Campaign-1');
    },
    ['Home', 'ZimoStatic Campaign-1'],
  ],
  [
    'a tab is reached by its bare name from deep in the stack',
    () => {
      Navigate('SearchPage');
      Push('ProductDetailPage', {}, 'PDP-1');
      Navigate('Profile', { from: 'cart' });
    },
    ['Profile from'],
  ],
  [
    'the links that editors write open routes and tabs, but no page for testers and no unknown one',
    () => {
      openContent({ dir: 'CartPage', params: {} });
      for (const dir of ['DeveloperMenu', 'toString', 'Nowhere']) openContent({ dir, params: {} });
      openContent({ dir: 'Help Center', params: {} });
    },
    ['Help Center'],
  ],
  [
    'the page of an order comes to the front, and a return that was begun there stays open',
    () => {
      Navigate('OrderStatusDetail', { orderData: { order_id: '1', email: '' } });
      Navigate('ReturnRefundPage');
      openContent({ dir: 'OrderStatusDetail', params: {}, key: 'Promo-order' });
    },
    ['Home', 'ReturnRefundPage', 'OrderStatusDetail orderData'],
  ],
  [
    'a link of the editors to the home page returns there',
    () => {
      Navigate('PromoPage', { path: 'sale' });
      openContent({ dir: 'Homepage', params: {}, key: 'Campaign-home' });
    },
    ['Home'],
  ],
  [
    'a campaign that another one links to opens above it',
    () => {
      for (const url_key of ['sale', 'lamp'])
        openContent({ dir: 'PromoPage', params: { itemDetail: { data: { url_key } } } });
    },
    ['Home', 'PromoPage detail', 'PromoPage detail'],
  ],
  [
    'a product that editors name is passed only to the product page',
    () => {
      const params = { itemData: { url_key: 'sofa' } };
      openContent({ dir: 'ProductDetailPage', params });
      openContent({ dir: 'ScanPage', params });
    },
    ['Home', 'ProductDetailPage itemData', 'ScanPage'],
  ],
  [
    'a page that needs a sign-in stays open below it',
    () => {
      Navigate('ProductCataloguePage', { path: 'sofa' });
      Navigate('Profile', { fromPDP: { name: 'Sofa' } });
      GoBack();
      Navigate('CartPage');
      Navigate('Profile', { from: 'CartPage' });
    },
    ['Home', 'ProductCataloguePage sofa', 'CartPage', 'IndexProfile from'],
  ],
  [
    'a tab is reached as a screen of the tabs',
    () => {
      Navigate('CartPage');
      Navigate('Homepage', { screen: 'Order' });
    },
    ['Order'],
  ],
  [
    'the tabs keep their selection when nothing else is asked for',
    () => {
      Navigate('Order');
      Navigate('CartPage');
      Navigate('Homepage');
    },
    ['Order'],
  ],
  [
    'the top route can be replaced',
    () => {
      Navigate('SearchPage');
      Replace('CartPage');
    },
    ['Home', 'CartPage'],
  ],
])('%s', async (_, move, expected) => {
  await start();
  await act(async () => move());
  expect(openPages()).toEqual(expected);
});

test('a notification about an order closes its payment, which may be over, but no other payment', async () => {
  const order = { order_no: '1', shipment: [{ invoice_no: 'INV1' }] } as OnlineOrder;
  const store = legacy_createStore(storeReducer);
  store.dispatch(OrderActions.orderSuccess(order));
  await start(store);
  const notify = (order_id: string) =>
    NavigateTo({ route: 'OrderStatusDetail', params: { orderData: { order_id, email: '' } } });
  await act(async () => {
    notify('1');
    Navigate('ChangePaymentPage');
    Navigate('PaymentPage', { payment_cart_id: '1', changePayment: true });
    notify('INV1');
    Navigate('CartPage');
    Navigate('PaymentPage', { payment_cart_id: '2' });
    notify('1');
    Navigate('PaymentPage', { cart_id: '1' });
    notify('2');
  });
  expect(openPages()).toEqual([
    'Home',
    'CartPage',
    'PaymentPage payment_cart_id',
    'PaymentPage cart_id',
    'OrderStatusDetail orderData',
  ]);
});

test('each notification for customers leads a guest to the sign-in, also from another tab', async () => {
  await start();
  await act(async () => NavigateTo(signInPage));
  await act(async () => Navigate('Home'));
  await act(async () => NavigateTo(signInPage));
  expect(openPages()).toEqual(['Profile']);
});

test.each([
  ['ProductDetailPage', { itemData: { url_key: 'sofa' } }, { path: 'bed' }],
  ['ProductCataloguePage', { path: 'sofa' }, { itemDetail: { search: 'bed' } }],
  ['PaymentPage', { redirectUrl: 'https://pay.example/order' }, { payment_cart_id: '2' }],
  ['CancelOrderPage', { orderData: { order_no: '1' } }, { orderData: { order_no: '2' } }],
  ['CameraPage', { data: { priority: 21, image_url: 'sofa.jpg' } }, {}],
  ['ValidateOtp', { purpose: 'deleteAccount' }, { purpose: 'stampExchange' }],
  ['AddEditAddressPage', { data: { action: 'Ubah' } }, { data: { action: 'Tambah' } }],
  ['ZimoStatic', { itemDetail: { url_key: 'sale' } }, { itemDetail: { url_key: 'terms' } }],
  ['StaticPage', { itemDetail: { data: { url_key: 'faq' } } }, { itemDetail: { search: '' } }],
  ['WebViewPage', { pageData: { title: 'Form' } }, { pageData: { title: 'Notifikasi' } }],
  ['IndexProfile', { fromPDP: { name: 'Sofa' } }, { from: 'CartPage' }],
] as const)(
  '%s leads back to the page that has opened it, though another one is open below',
  async (name, first, second) => {
    await start();
    await act(async () => {
      Navigate(name, first as object);
      NavigateTo({ route: 'CartPage' });
      // The second of two quick taps opens nothing more.
      for (const _ of ['tap', 'tap']) Navigate(name, second as object);
    });
    const { routes } = navigationRef.getRootState() as NavigationState;
    expect(routes.slice(1)).toMatchObject([
      { name, params: first },
      { name: 'CartPage' },
      { name, params: second },
    ]);
    expect(routes.at(-1)?.params).toEqual({ routeKey: undefined, ...second });
  },
);

test.each<[string, () => void, string[]]>([
  [
    'a link to one of these routes opens a new page',
    () => NavigateTo({ route: 'VoucherRedeemPage' }),
    ['Home', 'SearchPage', 'VoucherRedeemPage'],
  ],
  ['going back skips them', GoBack, ['Home', 'SearchPage']],
])('the pages of a customer who has signed out are closed: %s', async (_, move, expected) => {
  await start();
  const ownPages = ['VoucherRedeemPage', 'VoucherPromoPage', 'OrderStatusDetail'] as const;
  await act(async () => {
    for (const page of ['SearchPage', ...ownPages] as const) Navigate(page);
  });
  const formerState = navigationRef.getRootState() as NavigationState;
  for (const { key } of formerState.routes) keepOwner(key, 1001);
  await act(async () => move());
  expect(openPages()).toEqual(expected);
  // A browser's back button leads to what was open before.
  await act(async () => navigationRef.reset(formerState));
  expect(openPages()).toEqual(['Home', 'SearchPage']);
});

test('a wallet’s link back to the app leaves the payment open, so that it can end', async () => {
  const follow = jest.spyOn(Linking, 'addEventListener');
  await start();
  await act(async () => Navigate('PaymentPage', { payment_cart_id: '1' }));
  await act(async () => follow.mock.lastCall?.[1]({ url: 'domvela://app?order_id=1' }));
  expect(openPages()).toEqual(['Home', 'PaymentPage payment_cart_id']);
});

test('a voucher deal stays open after a sign-out, because guests see it, too', async () => {
  await start();
  const deal = ['VoucherDealsPage', 'VoucherDealsDetailPage'] as const;
  await act(async () => {
    for (const page of deal) Navigate(page);
  });
  const { routes } = navigationRef.getRootState() as NavigationState;
  for (const { key } of routes) keepOwner(key, 1001);
  await act(async () => Navigate('IndexProfile'));
  expect(openPages()).toEqual(['Home', ...deal, 'IndexProfile']);
});

test('a form is stored only while the shopper uses another app: it may be sent after the return', async () => {
  await start();
  await act(async () => Navigate('AddEditAddressPage'));
  const page = navigationRef.getRootState()?.routes.at(-1)?.key;
  formStates.recall({ [`${page}/street`]: 'Jl. Mawar 5' });
  await turnApp('background');
  expect(await keptValues.openForm.read()).toMatchObject({ routes: [{}, { key: page }] });
  await turnApp('active');
  expect(await keptValues.openForm.read()).toBeNull();
});

test('the back button in the header leads to the page before, also with a double tap', async () => {
  await start();
  await act(async () => Push('ProductDetailPage', {}, 'PDP-1'));
  await act(async () => Navigate('CartPage'));
  const back = screen.getByRole('button', { name: 'Kembali' });
  // A slow phone reports both taps at once.
  await act(async () => {
    fireEvent.press(back);
    fireEvent.press(back);
  });
  expect(openPages()).toEqual(['Home', 'ProductDetailPage PDP-1']);
});

test('only the newest of many product pages stay mounted, and a closing one until it has slid away', async () => {
  await start();
  const countMounted = () =>
    screen.getAllByLabelText('Kembali', { includeHiddenElements: true }).length;
  for (const key of ['1', '2', '3', '4', '5', '6'])
    await act(async () => Push('ProductDetailPage', {}, key));
  await waitFor(() => expect(countMounted()).toBe(5));
  act(() => GoBack());
  expect(countMounted()).toBe(6);
  await waitFor(() => expect(countMounted()).toBe(5));
});

test('the home tab, which follows links and notifications, runs though a restored form has opened another tab', async () => {
  formStates.recall({ 'Profile-1/contact': 'rina@example.test' });
  render(
    <Provider store={legacy_createStore(storeReducer)}>
      <AppNavigation
        open={{ routes: [{ name: 'Homepage', state: { routes: [{ name: 'Profile' }] } }] }}
        navigationInstrumentation={instrumentation}
      />
    </Provider>,
  );
  await waitFor(() => expect(openPages()).toEqual(['Profile']));
  screen.getByTestId('Home', { includeHiddenElements: true });
});

test.each([
  ['/pdp/sofa', ['Homepage', 'ProductDetailPage sofa'], '/pdp/sofa'],
  ['/pcp/furnitur_sofa_sudut', ['Homepage', 'ProductCataloguePage furnitur/sofa/sudut']],
  ['/jual/meja-kopi-bundar', ['Homepage', 'AlgoliaProductCataloguePage meja kopi bundar']],
  ['/promopage/akhir-tahun', ['Homepage', 'PromoPage akhir-tahun']],
  ['/home/cart', ['Home redirect'], '/'],
  ['/order', ['Order']],
  ['/cart', ['Homepage', 'CartPage']],
  [
    '/pdp/sofa?video=x&params=x&__proto__=x&path=y&itm_source=wa',
    ['Homepage', 'ProductDetailPage sofa itmParameter'],
    '/pdp/sofa',
  ],
  ['/checkout/unknown', ['Homepage'], '/'],
])('the link %s opens its page, and the address bar shows it', (path, expected, address = path) => {
  const state = links.getStateFromPath?.(path, links.config);
  expect(openPages(state?.routes)).toEqual(expected);
  expect(state && links.getPathFromState?.(state, links.config)).toBe(address);
});

test.each([
  ['NWK', 'furniture/sofa.html', '/pcp/furniture_sofa.html'],
  ['NWK', 'jual/sofa', '/?1'],
  ['ZBT', 'furniture/sofa.html', '/?1'],
])(
  'a list of the company %s with the key %s has the address %s',
  (company_code, url_key, address) => {
    const params = { itemDetail: { data: { url_key, company_code } } };
    const routes = [
      { name: 'Homepage' as const },
      { name: 'ProductCataloguePage' as const, params },
    ];
    expect(links.getPathFromState?.({ routes }, links.config)).toBe(address);
  },
);
