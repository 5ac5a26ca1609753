import { StyleSheet, View } from 'react-native';
import TileLink from '@/components/content/TileLink';
import Picture from '@/kit/picture/Picture';
import { PrimaryTextBold, SecondaryTextBold, space } from '@/theme';
import type { CmsTile } from '@/types/content';

interface Props {
  title?: string;
  tiles: CmsTile[];
  width: number;
  onPress: (tile: CmsTile) => void;
}

/** Round pictures two by two, each with its name. */
export default function RoundTiles({ title, tiles, width, onPress }: Props) {
  const side = width * 0.4;
  return (
    <View style={[styles.section, { width }]}>
      {!!title && (
        <SecondaryTextBold role="heading" style={styles.title}>
          {title}
        </SecondaryTextBold>
      )}
      <View style={styles.tiles}>
        {tiles.map((tile) => (
          <TileLink
            key={`${tile.url_key} ${tile.title}`}
            tile={tile}
            onPress={() => onPress(tile)}
            style={styles.tile}
          >
            <Picture
              path={tile.image}
              fit="cover"
              width={side}
              height={side}
              style={{ borderRadius: side / 2 }}
            />
            <PrimaryTextBold style={[styles.name, { width: side }]}>{tile.title}</PrimaryTextBold>
          </TileLink>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: space.lg, paddingVertical: space.lg },
  title: { fontSize: 20, textAlign: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.lg },
  tile: { width: '50%', alignItems: 'center', gap: space.sm },
  name: { fontSize: 16, textAlign: 'center' },
});
