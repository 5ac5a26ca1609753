import { Pressable, StyleSheet } from 'react-native';

/**
 * The area around a dialog: a tap there closes it. Screen readers and keys use the dialog's
 * buttons. On iPhones, `aria-hidden` hides only what a view contains: hence `accessible={false}`.
 */
export default function TapOutside({ onPress }: { onPress?: () => void }) {
  return (
    <Pressable
      accessible={false}
      aria-hidden
      tabIndex={-1}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
  );
}
