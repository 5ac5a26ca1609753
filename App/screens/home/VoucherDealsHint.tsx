import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import Overlay from '@/components/modal/Overlay';
import { dimensions, PrimaryTextMedium, radii, space } from '@/theme';
import MenuTile from './MenuTile';

export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Props {
  /** Where the tile of the voucher deals stands in the window. */
  place: Place;
  onClosed: () => void;
}

const TEXT = 'Temukan kumpulan voucher menarik di sini';
const WIDTH = dimensions.width * 0.6;

/** Shows a first visitor the voucher deals; a tap anywhere ends it. */
export default function VoucherDealsHint({ place, onClosed }: Props) {
  const [isOpen, setIsOpen] = useState(true);
  // In a large window the app stands in a column: what lies over it has a place of its own.
  const [layer, setLayer] = useState<{ x: number; y: number }>();
  const x = place.x - (layer?.x ?? 0);
  const y = place.y - (layer?.y ?? 0);
  const middle = x + place.width / 2;
  const left = Math.min(
    Math.max(middle - WIDTH / 2, space.md),
    dimensions.width - WIDTH - space.md,
  );

  const close = () => setIsOpen(false);
  return (
    <Overlay
      role="dialog"
      label={TEXT}
      open={isOpen}
      arrival={200}
      departure={150}
      onRequestClose={close}
      onClosed={onClosed}
    >
      {(progress) => (
        <Animated.View style={[styles.ground, { opacity: progress }]}>
          <View
            ref={(view) => {
              if (!layer) view?.measureInWindow((left, top) => setLayer({ x: left, y: top }));
            }}
            style={styles.all}
          >
            <Pressable
              role="button"
              aria-label={`${TEXT}. Tutup`}
              onPress={close}
              style={styles.all}
            >
              {layer && (
                <>
                  <View style={[styles.tile, { left: x, top: y }]}>
                    <MenuTile urlKey="voucher-deals.html" />
                  </View>
                  <View style={[styles.arrow, { left: middle - 8, top: y + place.height + 8 }]} />
                  <View style={[styles.bubble, { left, top: y + place.height + 16 }]}>
                    <PrimaryTextMedium style={styles.text}>{TEXT}</PrimaryTextMedium>
                  </View>
                </>
              )}
            </Pressable>
          </View>
        </Animated.View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  all: { flex: 1 },
  tile: { position: 'absolute' },
  arrow: {
    position: 'absolute',
    width: 16,
    height: 16,
    borderRadius: 2,
    backgroundColor: 'white',
    transform: [{ rotate: '45deg' }],
  },
  bubble: {
    position: 'absolute',
    width: WIDTH,
    padding: space.md,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  text: { fontSize: 13, lineHeight: 19, textAlign: 'center' },
});
