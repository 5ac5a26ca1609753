import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Bubble from '@/components/coachMarks/Bubble';
import Spotlight, { lit } from '@/components/coachMarks/Spotlight';
import { dimensions, SecondaryTextMedium } from '@/theme';
import MenuTile from './MenuTile';

const TEXT = 'Temukan kumpulan voucher menarik di sini';

/** Shows a first visitor the voucher deals; a tap anywhere ends it. */
export default function VoucherDealsHint({ onClosed }: { onClosed: () => void }) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Spotlight
      open={isOpen}
      control="voucher-deals"
      label={`${TEXT}. Tutup`}
      onPress={() => setIsOpen(false)}
      onClosed={onClosed}
    >
      {(place) => (
        <>
          <View style={[styles.light, { left: place.x, top: place.y }]}>
            <MenuTile urlKey="voucher-deals.html" />
          </View>
          <Bubble place={place} maxWidth={dimensions.width * 0.6}>
            <SecondaryTextMedium style={styles.text}>{TEXT}</SecondaryTextMedium>
          </Bubble>
        </>
      )}
    </Spotlight>
  );
}

const styles = StyleSheet.create({
  light: { ...lit, borderRadius: 10 },
  text: { fontSize: 15, lineHeight: 22 },
});
