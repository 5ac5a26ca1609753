import './platform/gestures';
import 'expo';
import { AppRegistry } from 'react-native';
import AppRoot from './AppRoot';
import { askForFirstScreen } from './firstRequests';
import {
  handleBackgroundMessage,
  routeTapsFromStart,
} from './navigation/notifications/PushNotifications';
import { onBackgroundMessage } from './platform/backgroundMessages';
import { crashReports } from './platform/crashReports';
import { start } from './platform/start';
import { store } from './store';
import { countFailure } from './store/failures';

crashReports.start(() => countFailure(store));
routeTapsFromStart();
onBackgroundMessage(handleBackgroundMessage);
AppRegistry.registerComponent('Domvela', () => AppRoot);
start(askForFirstScreen);
