import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { StackParams } from './params';

const TABS = ['Home', 'Order', 'Store Locator', 'Help Center', 'Profile'];

interface Destination {
  name: string;
  params?: object;
}

/**
 * How the app moves between screens, whoever asks: going to a route that is open returns to it and
 * merges its parameters, and a tab is reached by its bare name.
 */
function asTheAppNavigates(action: NavigationAction): NavigationAction {
  if (action.type !== 'NAVIGATE' || !action.payload) return action;
  const { name, params } = action.payload as Destination;
  if (TABS.includes(name)) {
    const payload = { name: 'Homepage', params: { screen: name, params }, pop: true };
    return { ...action, payload };
  }
  // Merged parameters would open the tab of an earlier call again.
  if (name === 'Homepage') return { ...action, payload: { ...action.payload, pop: true } };
  return {
    ...action,
    payload: { name, params: { routeKey: undefined, ...params }, pop: true, merge: true },
  };
}

export const rootRouter = <Action extends NavigationAction>(
  original: Router<StackNavigationState<StackParams>, Action>,
): Partial<Router<StackNavigationState<StackParams>, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(state, asTheAppNavigates(action) as Action, options),
});
