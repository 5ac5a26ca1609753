import { BackHandler } from 'react-native';

const onPress = (handler: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

/**
 * The phone's back key. The newest handler is called first; after one that returns true, no other
 * is called.
 */
export const backKey = {
  onPress,
  /** Gets the presses that no other handler takes. Register it before all others. */
  onUnhandledPress: onPress,
  closeApp: () => BackHandler.exitApp(),
};
