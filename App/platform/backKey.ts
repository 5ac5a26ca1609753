import { BackHandler } from 'react-native';

/** The back key of the phone. A handler that returns true has taken the press. */
export const backKey = {
  onPress: (handler: () => boolean) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
  closeApp: () => BackHandler.exitApp(),
};
