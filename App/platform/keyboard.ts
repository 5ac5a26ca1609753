import { Keyboard } from 'react-native';

export const keyboard = {
  close: () => Keyboard.dismiss(),

  /** Calls the listener when the keyboard opens or closes. */
  onChange(listener: (isOpen: boolean) => void) {
    const showSubscription = Keyboard.addListener('keyboardDidShow', () => listener(true));
    const hideSubscription = Keyboard.addListener('keyboardDidHide', () => listener(false));
    return () => {
      showSubscription.remove();
      hideSubscription.remove();
    };
  },
};
