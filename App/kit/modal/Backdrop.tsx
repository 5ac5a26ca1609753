import { Pressable, StyleSheet } from 'react-native';

/**
 * What lies beside a dialog: a tap there leaves it. It is no element for screen readers: `aria-hidden`
 * hides on iPhones only what lies in a view. They, and keys, leave by the dialog's buttons.
 */
export default function Backdrop({ onPress }: { onPress?: () => void }) {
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
