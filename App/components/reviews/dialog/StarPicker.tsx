import { Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, space } from '@/theme';

const STARS = [1, 2, 3, 4, 5];

interface Props {
  /** What is rated. */
  label: string;
  /** 0 while nothing is chosen. */
  value: number;
  size?: number;
  onChange: (stars: number) => void;
}

export default function StarPicker({ label, value, size = 36, onChange }: Props) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {STARS.map((stars) => (
        <Pressable
          key={stars}
          role="radio"
          aria-checked={stars === value}
          aria-label={`${stars} bintang`}
          hitSlop={8}
          onPress={() => onChange(stars)}
        >
          <Icon
            name="star-filled"
            size={size}
            color={stars <= value ? colors.yellow : colors.inactive}
          />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: space.sm } });
