import './platform/gestures';
import 'expo';
import { AppRegistry } from 'react-native';
import AppRoot from './main/AppRoot';
import { requestFirstScreen } from './main/firstRequests';
import { store } from './main/runningStore';
import { start } from './main/start';
import {
  handleBackgroundMessage,
  routeTapsFromStart,
} from './navigation/notifications/PushNotifications';
import { onBackgroundMessage } from './platform/backgroundMessages';
import { crashReports } from './platform/crashReports';
import { countFailure } from './store/failures';

crashReports.start(() => countFailure(store));
routeTapsFromStart();
onBackgroundMessage(handleBackgroundMessage);
AppRegistry.registerComponent('Domvela', () => AppRoot);
start(requestFirstScreen);
