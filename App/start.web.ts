import { AppRegistry } from 'react-native';

export function start() {
  AppRegistry.runApplication('Domvela', { rootTag: document.getElementById('root') });
}
