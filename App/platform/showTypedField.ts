import { Keyboard, Platform, TextInput } from 'react-native';
import { bringIntoSight } from './bringIntoSight';

/** Scrolls to the field that is typed in. */
export function showTypedField() {
  const field = TextInput.State.currentlyFocusedInput();
  if (field && Keyboard.isVisible()) bringIntoSight(field);
}

/** The keyboard may take the field's place. Only Android's own views scroll to it then by themselves. */
export function followKeyboard() {
  if (Platform.OS === 'ios') Keyboard.addListener('keyboardDidShow', showTypedField);
}
