import { StyleSheet } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import type { IconName } from '@/kit/icon/paths';

interface Props {
  icon: IconName;
  label: string;
  color: string;
  onPress?: () => void;
}

export default function HeaderButton({ icon, label, color, onPress }: Props) {
  return (
    <IconButton
      icon={icon}
      label={label}
      size={24}
      color={color}
      hitSlop={{ top: 20, bottom: 20, left: 50, right: 50 }}
      onPress={onPress}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44 },
});
