import { Keyboard, Platform } from 'react-native';
import { showTypedField } from '@/platform/showTypedField';

/** On a phone the native shell draws the registered component by itself. */
export function start(askForContent: () => void) {
  // The keyboard may have taken the field's place.
  if (Platform.OS === 'ios' && showTypedField)
    Keyboard.addListener('keyboardDidShow', showTypedField);
  askForContent();
}
