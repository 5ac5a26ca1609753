import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Bubble from '@/components/coachMarks/Bubble';
import Light from '@/components/coachMarks/Light';
import Spotlight from '@/components/coachMarks/Spotlight';
import { dimensions, SecondaryTextMedium } from '@/theme';
import MenuTile from './MenuTile';

const TEXT = 'Temukan kumpulan voucher menarik di sini';

export interface HintProps {
  onClosed: () => void;
}

/** Shows a first visitor the voucher deals; a tap anywhere ends it. */
export default function VoucherDealsHint({ onClosed }: HintProps) {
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
          <Light place={place} radius={10}>
            <MenuTile urlKey="voucher-deals.html" />
          </Light>
          <Bubble place={place} maxWidth={dimensions.width * 0.6}>
            <SecondaryTextMedium style={styles.text}>{TEXT}</SecondaryTextMedium>
          </Bubble>
        </>
      )}
    </Spotlight>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 15, lineHeight: 22 },
});
