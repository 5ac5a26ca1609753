import { Pressable, StyleSheet, View } from 'react-native';
import { asGroup, namesGroups } from '@/platform/screenReader';
import { colors, radii, SecondaryTextMedium, space } from '@/theme';
import LabeledField from './LabeledField';

interface Props<Value> {
  label: string;
  choices: { value: Value; name: string }[];
  /** The chosen answer. A value that is none of the answers chooses none. */
  value: Value;
  onChange: (value: Value) => void;
}

/** A few answers side by side, of which one can be chosen. */
export default function ChoiceField<Value extends string | number>({
  label,
  choices,
  value,
  onChange,
}: Props<Value>) {
  return (
    <LabeledField label={label} isSaid={!namesGroups}>
      <View {...asGroup('radiogroup', label)} style={styles.row}>
        {choices.map((choice) => {
          const isChosen = choice.value === value;
          return (
            <Pressable
              key={choice.value}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChange(choice.value)}
              style={[styles.choice, isChosen && styles.chosen]}
            >
              <SecondaryTextMedium style={[styles.name, isChosen && styles.chosenName]}>
                {choice.name}
              </SecondaryTextMedium>
            </Pressable>
          );
        })}
      </View>
    </LabeledField>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.sm },
  choice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: space.xs,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
    backgroundColor: 'white',
  },
  chosen: { borderColor: colors.domvelaBlue, backgroundColor: colors.domvelaBlue },
  name: { fontSize: 14, textAlign: 'center' },
  chosenName: { color: 'white' },
});
