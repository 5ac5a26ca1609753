import { Keyboard } from 'react-native';

export const keyboard = {
  /** Tells when the keyboard takes the lower part of the screen, and when it gives it back. */
  onChange(listener: (isOpen: boolean) => void) {
    const showSubscription = Keyboard.addListener('keyboardDidShow', () => listener(true));
    const hideSubscription = Keyboard.addListener('keyboardDidHide', () => listener(false));
    return () => {
      showSubscription.remove();
      hideSubscription.remove();
    };
  },
};
