import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { deviceDetails } from './deviceDetails';
import { statusBar } from './statusBar';

const onIos = deviceDetails.system === 'ios';

/** Colours the texts of the phone's status bar, until a newer `StatusBarTexts` does. */
export default function StatusBarTexts({ color }: { color: 'light' | 'dark' }) {
  useEffect(() => (onIos ? statusBar.ask(color) : undefined), [color]);
  return onIos ? null : <StatusBar barStyle={`${color}-content`} />;
}
