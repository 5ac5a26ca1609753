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

const isOwnOf =
  (customer?: Id) =>
  ({ name, key }: { name: string; key?: string }) =>
    name === 'Homepage' || isOpenFor(customer, key);

type Next = ReturnType<Router<State, NavigationAction>['getStateForAction']>;

/**
 * Closes the pages that another customer has opened, as soon as the shopper goes to another page.
 * Below a sign-in they stay, because their customer may come back.
 */
function withoutOthersPages(next: Next, { routes }: State, customer?: Id): Next {
  const hasMoved = next?.routes.at(-1)?.key !== routes.at(-1)?.key;
  if (!next || !hasMoved || next.routes.some(({ name }) => name === 'IndexProfile')) return next;
  const open = next.routes.filter(isOwnOf(customer));
  if (open.length === next.routes.length) return next;
  return { ...next, routes: open, index: open.length - 1 } as Next;
}

/** A link never leads to a page that waits for its customer, but to a new one of its kind. */
function withoutWaiting(action: NavigationAction, state: State, customer?: Id): State {
  if (action.type !== 'NAVIGATE') return state;
  const { name } = (action.payload ?? {}) as Partial<Asked>;
  const isOwn = isOwnOf(customer);
  const routes = state.routes.filter((route) => route.name !== name || isOwn(route));
  return { ...state, routes, index: routes.length - 1 };
}

export const rootRouter =
  (signedIn: () => Id | undefined) =>
  <Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      const asked = asTheAppNavigates(action, state) as Action;
      const open = withoutWaiting(asked, state, signedIn());
      return withoutOthersPages(original.getStateForAction(open, asked, options), open, signedIn());
    },
  });
