import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { Id } from '@/types/readers';
import { isOpenFor } from './pageOwners';
import type { ProfileTabParams, StackParams } from './params';

export const TABS = ['Home', 'Order', 'Store Locator', 'Help Center', 'Profile'];

interface Asked {
  name: string;
  params?: ProfileTabParams;
  merge?: boolean;
}

type State = StackNavigationState<StackParams>;

/** A page that needs a sign-in stays open, to come back to with or without one. */
const isSignInOnTheWay = ({ name, params }: Asked, { routes }: State) =>
  name === 'Profile' &&
  routes.at(-1)?.name !== 'Homepage' &&
  Boolean(params?.fromPDP || routes.some((open) => open.name === params?.from));

/** These name what a page shows. What it was opened with before was about something else. */
const contents = ['itemDetail', 'itemData', 'path'];

/**
 * How the app moves between screens, whoever asks: going to a route that is open returns to it and
 * merges its parameters unless told otherwise, and a tab is reached by its bare name.
 */
function asTheAppNavigates(action: NavigationAction, state: State): NavigationAction {
  if (action.type !== 'NAVIGATE' || !action.payload) return action;
  const asked = action.payload as Asked;
  const { params = {}, merge = !contents.some((name) => name in params) } = asked;
  const name = isSignInOnTheWay(asked, state) ? 'IndexProfile' : asked.name;
  if (TABS.includes(name)) {
    const payload = { name: 'Homepage', params: { screen: name, params }, pop: true };
    return { ...action, payload };
  }
  // Merged parameters would open the tab of an earlier call again.
  if (name === 'Homepage') return { ...action, payload: { ...action.payload, pop: true } };
  return {
    ...action,
    payload: { name, params: { routeKey: undefined, ...params }, pop: true, merge },
  };
}

type Next = ReturnType<Router<State, NavigationAction>['getStateForAction']>;
type Page = State['routes'][number];

/** Pages of a customer who isn't signed in any more wait below a sign-in. */
export const isOthersFor =
  (customer?: Id) =>
  ({ name, key }: { name: string; key: string }) =>
    name !== 'Homepage' && !isOpenFor(customer, key);

/** These look for an open page of a name. */
const seeking = ['NAVIGATE', 'PUSH', 'POP_TO'];

/** Nobody is led to what another customer has opened, but to a new page beside it: its name is covered. */
function moveBeside(move: (state: State) => Next, state: State, isOthers: (page: Page) => boolean) {
  const others = new Map(state.routes.filter(isOthers).map((page) => [page.key, page]));
  if (!others.size) return move(state);
  const covered = (page: Page) => ({ ...page, name: '' as Page['name'] });
  const routes = state.routes.map((page) => (others.has(page.key) ? covered(page) : page));
  const next = move({ ...state, routes });
  const shown = next?.routes.map((page) => others.get(page.key ?? '') ?? page);
  return next && ({ ...next, routes: shown } as Next);
}

/**
 * Closes the pages that another customer has opened, as soon as the shopper goes to another page. Below a
 * sign-in they stay, and for who goes back from it: the customer who is `awaited` finds all as it was.
 */
function withoutOthersPages(
  next: Next,
  { routes }: State,
  isOthers: (page: Page) => boolean,
  awaited?: Id,
): Next {
  const front = next?.routes.at(-1) as Page | undefined;
  if (!next || !front || front.key === routes.at(-1)?.key) return next;
  if (isOthers(front) && isOpenFor(awaited, front.key)) return next;
  if (next.routes.some(({ name }) => name === 'IndexProfile')) return next;
  const open = next.routes.filter((page) => !isOthers(page as Page));
  if (open.length === next.routes.length) return next;
  return { ...next, routes: open, index: open.length - 1 } as Next;
}

export const rootRouter =
  (signedIn: () => Id | undefined, awaited: () => Id | undefined) =>
  <Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      const asked = asTheAppNavigates(action, state) as Action;
      const isOthers = isOthersFor(signedIn());
      const move = (from: State) => original.getStateForAction(from, asked, options);
      const next = seeking.includes(asked.type) ? moveBeside(move, state, isOthers) : move(state);
      return withoutOthersPages(next, state, isOthers, awaited());
    },
  });
