import { Pressable, StyleSheet } from 'react-native';
import { PrimaryTextBold, radii } from '@/theme';
import { buttonLook } from './buttonLook';

interface Props {
  title: string;
  /** The editors' names for how it looks. */
  color?: string;
  size?: string;
  onPress: () => void;
}

export default function TextButton({ title, color, size, onPress }: Props) {
  return (
    <Pressable
      role="button"
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.button, buttonLook(color, size, pressed).box]}
    >
      {({ pressed }) => (
        <PrimaryTextBold style={[styles.label, buttonLook(color, size, pressed).label]}>
          {title}
        </PrimaryTextBold>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', borderRadius: radii.sm },
  label: { textAlign: 'center' },
});
