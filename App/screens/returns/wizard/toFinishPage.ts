import { CommonActions, type NavigationState } from '@react-navigation/native';

/**
 * Replaces the wizard and the page below it with the last page. Going back must not lead to a form
 * that would send the same return again.
 */
export function toFinishPage(state: NavigationState) {
  const routes = state.routes
    .filter(({ name }) => name !== 'ReturnRefundPage')
    .map((route) =>
      route.name === 'ReturnRefundDetailPage' ? { name: 'ReturnRefundFinishPage' } : route,
    );
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
}
