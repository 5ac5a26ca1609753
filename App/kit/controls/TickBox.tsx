import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme';
import Icon from '../icon/Icon';

interface Props {
  isOn?: boolean;
  /** The shopper can't change it now. */
  isLocked?: boolean;
  /** While it is on. */
  color?: string;
  size?: number;
}

/** The box of a choice that can be ticked. */
export default function TickBox({ isOn, isLocked, color = colors.secondary, size }: Props) {
  if (isLocked) return <View style={styles.locked} />;
  return (
    <Icon
      name={isOn ? 'check-box' : 'check-box-outline-blank'}
      size={size}
      color={isOn ? color : colors.primary}
    />
  );
}

const styles = StyleSheet.create({
  locked: { width: 18, height: 18, margin: 3, borderRadius: 4, backgroundColor: colors.grey },
});
