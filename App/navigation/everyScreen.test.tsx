import { format } from 'node:util';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import AuthActions from '@/store/auth';
import CartActions from '@/store/cart';
import type { LoggedRequest } from '../../backend/control';
import { createTestStore } from '../../scripts/test/appStore';
import { routeParams } from '../../scripts/test/routeParams';
import AppNavigation from './AppNavigation';
import type { StackParams } from './params';
import { routes } from './routes';
import { tabs } from './tabs';

const mockOpened: { name: string; params?: object } = { name: '' };
jest.mock('./links', () => ({
  links: {
    prefixes: ['domvela://'],
    getInitialURL: () => 'domvela://opened',
    getStateFromPath: () => ({ routes: [{ name: 'Homepage' }, { ...mockOpened }] }),
  },
}));
// Below another screen the tabs are of no interest.
jest.mock('./HomeTabNavigator', () => {
  const { useIsFocused } = jest.requireActual('@react-navigation/native');
  const { default: Tabs } = jest.requireActual('./HomeTabNavigator');
  return (props: object) => useIsFocused() && <Tabs {...props} />;
});
// A screen whose code can't be loaded fails, instead of offering another try.
jest.mock('./lazyScreen', () => {
  const { lazy, Suspense } = jest.requireActual('react');
  return {
    prepareScreens() {},
    lazyScreen: (load: () => Promise<{ default: ComponentType }>) => {
      const Screen = lazy(load);
      return (props: object) => (
        <Suspense>
          <Screen {...props} />
        </Suspense>
      );
    },
  };
});

type Case = [title: string, name: keyof StackParams, params?: object];
const names = Object.keys(routes) as (keyof StackParams)[];
const cases: Case[] = [
  ...tabs.map(({ name }): Case => [`the tab ${name}`, 'Homepage', { screen: name }]),
  ...names.slice(1).map((name): Case => [name, name, routeParams[name]]),
];

/** No screen has that many things to ask for. */
const MOST = 100;

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** The phone ends an app that writes anywhere but in a text. */
function strayTexts(drawn: Drawn | Drawn[]): string[] {
  if (Array.isArray(drawn)) return drawn.flatMap(strayTexts);
  if (!drawn || typeof drawn === 'string') return [];
  const { type, children } = drawn;
  return (children ?? []).flatMap((child) =>
    typeof child !== 'string' ? strayTexts(child) : type === 'Text' ? [] : `"${child}" in ${type}`,
  );
}

/** Tells views their size, each once, as a phone does. */
function layOut(told: WeakSet<object>) {
  const views = screen.UNSAFE_root.findAll(
    (view) => typeof view.type === 'string' && view.props.onLayout && !told.has(view),
  );
  const layout = { x: 0, y: 0, width: 390, height: 200 };
  for (const view of views) {
    told.add(view);
    view.props.onLayout({ nativeEvent: { layout }, persist() {} });
  }
}

/** Waits until nothing is asked for any more, and looks at all that was drawn meanwhile. */
async function settle(requests: () => Promise<LoggedRequest[]>) {
  const told = new WeakSet();
  const strays = new Set<string>();
  let known = -1;
  for (let quiet = 0; quiet < 3; ) {
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    await act(async () => layOut(told));
    for (const stray of strayTexts(screen.toJSON())) strays.add(stray);
    const asked = await requests();
    const isQuiet = asked.length === known && asked.every(({ status }) => status !== null);
    quiet = isQuiet ? quiet + 1 : 0;
    known = asked.length;
    if (known > MOST) throw new Error(`It asks without end, last for ${asked.at(-1)?.path}`);
  }
  return [...strays];
}

const logged = jest.spyOn(console, 'error').mockImplementation(() => {});

beforeAll(() => {
  // What a screen does between two looks at it is no error.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
});

beforeEach(() => {
  logged.mockClear();
});

describe.each([
  ['a guest', undefined],
  ['a member', 'rina@example.test'],
])('%s sees', (_, email) => {
  test.each(cases)('%s', async (_, name, params) => {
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
    await screen.unmountAsync();
    expect(logged.mock.calls.map((told) => format(...told))).toEqual([]);
  });
});
