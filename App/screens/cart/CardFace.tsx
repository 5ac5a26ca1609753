import { StyleSheet, View } from 'react-native';
import { colors, PrimaryText, PrimaryTextBold, radii, space } from '@/theme';
import type { SavedCard } from '@/types/creditCard';
import { nameOfCard, shownCard } from './cardForm';

/** A saved card, drawn like a real one. */
export default function CardFace({ card }: { card: SavedCard }) {
  return (
    <View role="img" accessible aria-label={nameOfCard(card)} style={styles.card}>
      <View style={styles.light} />
      <View style={styles.top}>
        <View style={styles.chip} />
        <PrimaryTextBold style={styles.brand}>{card.cc_brand}</PrimaryTextBold>
      </View>
      <PrimaryTextBold adjustsFontSizeToFit numberOfLines={1} style={styles.number}>
        {shownCard(card.cc_number)}
      </PrimaryTextBold>
      <PrimaryText style={styles.name}>{card.cc_name}</PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    gap: space.lg,
    minHeight: 208,
    padding: space.xl,
    borderRadius: radii.lg,
    overflow: 'hidden',
    backgroundColor: colors.domvelaBlue,
  },
  light: {
    position: 'absolute',
    right: -80,
    bottom: -140,
    width: 280,
    height: 280,
    borderRadius: 140,
    backgroundColor: '#204B82',
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chip: { width: 42, height: 32, borderRadius: radii.sm, backgroundColor: colors.yellow },
  brand: { fontSize: 16, color: 'white' },
  number: { marginTop: 'auto', fontSize: 20, lineHeight: 28, color: 'white' },
  name: { fontSize: 14, lineHeight: 20, color: 'white' },
});
