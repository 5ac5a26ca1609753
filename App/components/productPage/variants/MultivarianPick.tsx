import { useLayoutEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import Icon from '@/kit/icon/Icon';
import { asGroup } from '@/platform/screenReader';
import { colors, PrimaryText, PrimaryTextMedium, radii, SecondaryTextBold, space } from '@/theme';
import { useProductDetail } from '../page/ProductDetailContext';
import { choicesOf, isSizeOffered, variantFor } from './variantChoice';

/** The padding around a swatch, where taps count, too. */
const TOUCH = 10;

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
      style={styles.touch}
    >
      <View style={[styles.swatch, { backgroundColor: color }]}>
        {isChosen && (
          <View style={styles.mark}>
            <Icon name="check" size={11} color="white" />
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
      <PrimaryTextMedium style={[styles.sizeText, isChosen && styles.white]}>
        {name}
      </PrimaryTextMedium>
      {isChosen && <Icon name="check" size={16} color="white" />}
    </Pressable>
  );
}

/** Lets the shopper choose a colour and a size, which together select a variant. */
export default function MultivarianPick() {
  const { payload, activeVariant, setParentState } = useProductDetail();
  // A slow phone may report a colour and a size at once: the second choice builds on the first.
  const newestVariant = useRef(activeVariant);
  useLayoutEffect(() => {
    newestVariant.current = activeVariant;
  });
  const model = payload?.multivariants;
  if (!payload || !model) return null;

  const { names = [], possible_combinations = {}, extra_information } = model.attributes ?? {};
  const choices = choicesOf(payload, activeVariant);
  const choose = (key: string) => {
    const variant = variantFor(payload, choicesOf(payload, newestVariant.current), key);
    if (!variant || variant === newestVariant.current) return;
    newestVariant.current = variant;
    setParentState({ activeVariant: variant });
  };

  return names.map((attribute) => {
    const values = entryOf(possible_combinations, attribute) ?? [];
    const isColour = attribute === 'color';
    const title = isColour ? 'Pilih Warna' : 'Pilih Ukuran';
    return (
      <View key={attribute} {...asGroup('radiogroup', title)} style={styles.group}>
        <View style={styles.head}>
          <SecondaryTextBold style={styles.title}>{title}</SecondaryTextBold>
          {isColour && (
            <PrimaryText>
              {values.find((name) => choices.includes(`${attribute}~${name}`))}
            </PrimaryText>
          )}
        </View>
        <View style={isColour ? styles.swatches : styles.sizes}>
          {values.map((name) => {
            const key = `${attribute}~${name}`;
            const choice = { name, isChosen: choices.includes(key), onPress: () => choose(key) };
            return isColour ? (
              <Swatch key={key} {...choice} color={entryOf(extra_information, key)} />
            ) : (
              <Size key={key} {...choice} isOffered={isSizeOffered(model, choices, key)} />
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
  swatches: { flexDirection: 'row', flexWrap: 'wrap', margin: -TOUCH },
  sizes: { gap: space.sm },
  touch: { padding: TOUCH },
  swatch: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#CDD7E2',
    borderRadius: 13,
  },
  /** Keeps the white mark visible on a white swatch. */
  mark: { padding: 2, borderRadius: 10, backgroundColor: 'rgba(25, 62, 109, 0.65)' },
  size: {
    minHeight: 48,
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
  sizeText: { flexShrink: 1 },
  chosenSize: { borderColor: '#008CCF', backgroundColor: '#008CCF' },
  off: { borderColor: colors.lightGrey, backgroundColor: colors.lightGrey },
  white: { color: 'white' },
});
