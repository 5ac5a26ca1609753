import './gestures';
import 'expo';
import { AppRegistry } from 'react-native';
import AppRoot from './AppRoot';
import { routeTapsFromStart } from './navigation/PushNotifications';
import { crashReports } from './platform/crashReports';
import { start } from './start';

crashReports.start();
routeTapsFromStart();
AppRegistry.registerComponent('Domvela', () => AppRoot);
start();
