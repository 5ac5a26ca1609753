import { ScrollView, StyleSheet, View } from 'react-native';
import { chunks } from '@/basics/lists';
import Picture from '@/kit/picture/Picture';
import { colors, PrimaryTextMedium, radii, space } from '@/theme';
import { nameSize } from './nameSize';
import TileLink, { type Tile } from './TileLink';

interface Props<Entry extends Tile> {
  tiles: Entry[];
  /** The size of each picture. */
  width: number;
  height: number;
  /** Two rows scroll together. */
  rows?: 1 | 2;
  /** Pictures are cropped to fill their tile. */
  isFilled?: boolean;
  /** Hides the titles, because the pictures contain text. */
  isUntitled?: boolean;
  onPress: (tile: Entry) => void;
}

/** Pictures with their names in a strip that scrolls; a tap opens what a picture links to. */
export default function TileStrip<Entry extends Tile>(props: Props<Entry>) {
  const { tiles, width, height, rows = 1, isFilled, isUntitled, onPress } = props;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {chunks(tiles, Math.ceil(tiles.length / rows)).map((row, rowIndex) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row has no other identity
        <View key={rowIndex} style={styles.row}>
          {row.map((tile, index) => (
            <TileLink
              // biome-ignore lint/suspicious/noArrayIndexKey: a picture may have neither key nor title
              key={index}
              tile={tile}
              onPress={() => onPress(tile)}
              style={[styles.tile, { width }]}
            >
              <Picture
                path={tile.image}
                fit={isFilled ? 'cover' : 'contain'}
                width={width}
                height={height}
                style={[styles.picture, !isUntitled && styles.background]}
              />
              {!isUntitled && !!tile.title && (
                <PrimaryTextMedium
                  numberOfLines={2}
                  style={[styles.title, { fontSize: nameSize(width) }]}
                >
                  {tile.title}
                </PrimaryTextMedium>
              )}
            </TileLink>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'column', gap: space.md, paddingHorizontal: space.lg },
  row: { flexDirection: 'row', gap: space.md },
  tile: { gap: space.sm },
  picture: { borderRadius: radii.sm },
  background: { backgroundColor: colors.blueBackground },
  title: { lineHeight: 16, textAlign: 'center' },
});
