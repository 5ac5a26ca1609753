import { Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, ruledRow, SecondaryText, space } from '@/theme';

interface Props {
  reasons: string[];
  selected: string | null;
  /** Also called for a tap on the selected reason. */
  onSelect: (reason: string) => void;
}

export default function ReasonList({ reasons, selected, onSelect }: Props) {
  return (
    <View role="radiogroup" aria-label="Alasan pembatalan">
      {reasons.map((reason) => {
        const isSelected = reason === selected;
        return (
          <Pressable
            key={reason}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(reason)}
            style={styles.row}
          >
            <Icon
              name={isSelected ? 'radio-on' : 'radio-off'}
              size={22}
              color={isSelected ? colors.secondary : colors.primary}
            />
            <SecondaryText style={styles.text}>{reason}</SecondaryText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...ruledRow, gap: space.md },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
});
