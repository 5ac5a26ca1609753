import { Pressable, StyleSheet } from 'react-native';
import { colors, PrimaryText } from '@/theme';
import TickBox from './TickBox';

interface Props {
  selected: boolean;
  onPress: () => void;
  size?: number;
  color?: string;
  text?: string;
}

export default function LabeledCheckBox({
  selected,
  onPress,
  size = 22,
  color = colors.green,
  text = '',
}: Props) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      aria-label={text || undefined}
      onPress={onPress}
      style={styles.row}
    >
      <TickBox isOn={selected} size={size} color={color} />
      <PrimaryText style={styles.text}>{text}</PrimaryText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  text: { flexShrink: 1, marginLeft: 15, fontSize: 14 },
});
