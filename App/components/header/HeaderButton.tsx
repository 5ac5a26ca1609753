import { Pressable, StyleSheet } from 'react-native';
import Icon from '../icon/Icon';
import type { IconName } from '../icon/paths';

interface Props {
  icon: IconName;
  label: string;
  color: string;
  onPress?: () => void;
}

export default function HeaderButton({ icon, label, color, onPress }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={{ top: 20, bottom: 20, left: 50, right: 50 }}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name={icon} size={24} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
