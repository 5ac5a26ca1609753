import 'react-native-gesture-handler';
import 'expo';
import { AppRegistry } from 'react-native';
import AppRoot from './AppRoot';
import { start } from './start';

AppRegistry.registerComponent('Domvela', () => AppRoot);
start();
