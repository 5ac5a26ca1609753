import { type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import DecorativePicture from '@/kit/picture/DecorativePicture';
import { colors, PrimaryTextBold, radii, space } from '@/theme';
import { Normalize } from '@/theme/Normalize';

interface Props {
  /** What is rated. */
  label: string;
  value: number;
  onChange: (value: number) => void;
}

interface Choice {
  word: string;
  value: number;
  color: string;
  picture: ImageSourcePropType;
}

const choices: Choice[] = [
  {
    word: 'Kurang',
    value: 3,
    color: colors.red,
    picture: require('@/assets/images/domvela/kurang_result.webp'),
  },
  {
    word: 'Cukup',
    value: 2,
    color: colors.yellow,
    picture: require('@/assets/images/domvela/cukup_result.webp'),
  },
  {
    word: 'Baik',
    value: 1,
    color: colors.green,
    picture: require('@/assets/images/domvela/baik_result.webp'),
  },
];

/** How satisfied the customer was; 1 is the best. */
export default function RatingChoice({ label, value, onChange }: Props) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {choices.map((choice) => {
        const isChosen = choice.value === value;
        const color = isChosen ? 'white' : colors.primary;
        return (
          <Pressable
            key={choice.value}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChange(choice.value)}
            style={[styles.choice, isChosen && { backgroundColor: choice.color }]}
          >
            <DecorativePicture source={choice.picture} width={SIZE} height={SIZE} color={color} />
            <PrimaryTextBold style={{ color }}>{choice.word}</PrimaryTextBold>
          </Pressable>
        );
      })}
    </View>
  );
}

const SIZE = Normalize(75);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.sm },
  choice: {
    flex: 1,
    alignItems: 'center',
    gap: space.xs,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: radii.md,
  },
});
