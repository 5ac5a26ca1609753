import { firstScreen } from './library/firstScreen';
import { requests } from './library/http/requests';
import { sendAhead } from './library/http/send';
import { appState } from './platform/appState';
import { store } from './store';
import CategoryActions from './store/category';
import HomeActions from './store/home';
import { restored } from './store/restore';

/**
 * What the first screen shows is on its way while the rest of the code is read, and in the store before
 * that screen is drawn. A cloud message runs this code too, without a screen.
 */
export function askForFirstScreen() {
  if (!appState.isActive()) return;
  firstScreen.ask();
  sendAhead(requests.getCategoryTree);
  sendAhead(requests.getHome);
  restored.then(() => {
    store.dispatch(CategoryActions.categoryTreeRequest());
    store.dispatch(HomeActions.homeRequest());
  });
}
