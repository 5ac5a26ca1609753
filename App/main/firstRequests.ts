import { sendAhead } from '@/http/send';
import { firstScreen } from '@/kit/loading/firstScreen';
import { appState } from '@/platform/appState';
import { requests } from '@/shop/requests';
import CategoryActions from '@/store/category';
import HomeActions from '@/store/home';
import { restored } from '@/store/restore';
import { store } from './runningStore';

/**
 * Requests the data of the first screen while the rest of the code is read. The data is in the
 * store before that screen is rendered. A cloud message starts the app too, but without a screen.
 */
export function requestFirstScreen() {
  if (!appState.isActive()) return;
  firstScreen.markLoading();
  sendAhead(requests.getCategoryTree);
  sendAhead(requests.getHome);
  // The first use of `store` creates it, so it is restored while the back end answers.
  const { dispatch } = store;
  restored.then(() => {
    dispatch(CategoryActions.categoryTreeRequest());
    dispatch(HomeActions.homeRequest());
  });
}
