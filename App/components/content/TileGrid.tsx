import { StyleSheet, View } from 'react-native';
import Picture from '@/kit/picture/Picture';
import { PrimaryText, radii, space } from '@/theme';
import type { CmsTile } from '@/types/content';
import { cmsLayoutStyles } from './cmsLayoutStyles';
import TileLink from './TileLink';

interface Props {
  tiles: CmsTile[];
  /** Hides the titles, because the pictures contain text. */
  isUntitled?: boolean;
  onPress: (tile: CmsTile) => void;
}

const WIDTH = cmsLayoutStyles.layoutCmsBlockContainer.width - 20;
const HEIGHT = (WIDTH * 280) / 480;

/** Pictures in two columns; a tap opens what a picture links to. */
export default function TileGrid({ tiles, isUntitled, onPress }: Props) {
  return (
    <View style={[cmsLayoutStyles.flexRowWrap, styles.grid]}>
      {tiles.map((tile, index) => (
        <TileLink
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture may have neither key nor title
          key={index}
          tile={tile}
          onPress={() => onPress(tile)}
          style={styles.tile}
        >
          <Picture
            path={tile.image}
            fit="cover"
            width={WIDTH}
            height={HEIGHT}
            style={styles.picture}
          />
          {!isUntitled && !!tile.title && (
            <PrimaryText style={[cmsLayoutStyles.cmsItemTitle, styles.title]}>
              {tile.title}
            </PrimaryText>
          )}
        </TileLink>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { justifyContent: 'space-between', rowGap: space.sm, paddingHorizontal: space.lg },
  tile: { width: WIDTH, gap: space.xs },
  picture: { borderRadius: radii.sm },
  title: { marginHorizontal: 0 },
});
