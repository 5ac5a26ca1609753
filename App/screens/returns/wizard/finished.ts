import { CommonActions, type NavigationState } from '@react-navigation/native';

/**
 * The page of the sent return takes the place of the wizard and of the choice beneath it: no way
 * back leads to a form that would send the same return again.
 */
export function finished(state: NavigationState) {
  const routes = state.routes
    .filter(({ name }) => name !== 'ReturnRefundPage')
    .map((route) =>
      route.name === 'ReturnRefundDetailPage' ? { name: 'ReturnRefundFinishPage' } : route,
    );
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
}
