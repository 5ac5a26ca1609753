import { Pressable, StyleSheet, View } from 'react-native';
import { colors, PrimaryText, radii, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import Icon from '../icon/Icon';
import { useProductDetail } from './ProductDetailContext';
import { choicesOf, isSizeOffered, variantFor } from './variantChoice';

interface ChoiceProps {
  name: string;
  isChosen: boolean;
  onPress: () => void;
}

function Swatch({ name, color, isChosen, onPress }: ChoiceProps & { color?: string }) {
  return (
    <Pressable
      role="radio"
      aria-label={name}
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.ring, isChosen && styles.chosenRing]}
    >
      <View style={[styles.swatch, { backgroundColor: color }]}>
        {isChosen && (
          <View style={styles.mark}>
            <Icon name="check" size={14} color="white" />
          </View>
        )}
      </View>
    </Pressable>
  );
}

function Size({ name, isChosen, isOffered, onPress }: ChoiceProps & { isOffered: boolean }) {
  return (
    <Pressable
      role="radio"
      aria-label={name}
      aria-checked={isChosen}
      aria-disabled={!isOffered}
      disabled={!isOffered}
      onPress={onPress}
      style={[styles.size, isChosen && styles.chosenSize, !isOffered && styles.off]}
    >
      {isChosen && <Icon name="check" size={16} color="white" />}
      <SecondaryTextMedium
        style={[styles.sizeText, !isOffered && styles.offText, isChosen && styles.white]}
      >
        {name}
      </SecondaryTextMedium>
    </Pressable>
  );
}

/** Colour and size; the rest of the page follows the variant that they make. */
export default function MultivarianPick() {
  const { payload, activeVariant, setParentState } = useProductDetail();
  const model = payload?.multivariants;
  if (!payload || !model) return null;

  const { names = [], possible_combinations = {}, extra_information } = model.attributes ?? {};
  const chosen = choicesOf(payload, activeVariant);
  const choose = (key: string) => {
    const variant = variantFor(payload, chosen, key);
    if (variant && variant !== activeVariant) setParentState({ activeVariant: variant });
  };

  return names.map((attribute) => {
    const values = possible_combinations[attribute] ?? [];
    const isColour = attribute === 'color';
    const title = isColour ? 'Pilih Warna' : 'Pilih Ukuran';
    return (
      <View key={attribute} role="radiogroup" aria-label={title} style={styles.group}>
        <View style={styles.head}>
          <SecondaryTextBold style={styles.title}>{title}</SecondaryTextBold>
          {isColour && (
            <PrimaryText style={styles.value}>
              {values.find((name) => chosen.includes(`${attribute}~${name}`))}
            </PrimaryText>
          )}
        </View>
        <View style={styles.choices}>
          {values.map((name) => {
            const key = `${attribute}~${name}`;
            const choice = { name, isChosen: chosen.includes(key), onPress: () => choose(key) };
            return isColour ? (
              <Swatch key={key} {...choice} color={extra_information?.[key]} />
            ) : (
              <Size key={key} {...choice} isOffered={isSizeOffered(model, chosen, key)} />
            );
          })}
        </View>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  group: { gap: space.sm },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: space.sm },
  title: { fontSize: 15 },
  value: { fontSize: 14 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  ring: { padding: 3, borderWidth: 2, borderColor: 'transparent', borderRadius: 24 },
  chosenRing: { borderColor: colors.domvelaBlue },
  swatch: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#CDD7E2',
    borderRadius: 18,
  },
  /** Keeps the white mark in sight on a white swatch. */
  mark: { padding: 3, borderRadius: 10, backgroundColor: 'rgba(25, 62, 109, 0.65)' },
  size: {
    minWidth: 56,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderColor: colors.grey,
    borderRadius: radii.sm,
    backgroundColor: 'white',
  },
  chosenSize: { borderColor: colors.domvelaBlue, backgroundColor: colors.domvelaBlue },
  off: { borderColor: colors.lightGrey, backgroundColor: colors.lightGrey },
  sizeText: { fontSize: 14 },
  offText: { color: colors.grey },
  white: { color: 'white' },
});
