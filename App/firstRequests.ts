import { requests } from './library/http/requests';
import { sendAhead } from './library/http/send';
import { appState } from './platform/appState';

// What the first screen shows is on its way while the rest of the code is read. A cloud message runs
// that code as well, without a screen.
if (appState.isActive()) {
  sendAhead(requests.getCategoryTree);
  sendAhead(requests.getHome);
}
