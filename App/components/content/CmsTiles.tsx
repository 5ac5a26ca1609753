import { StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import FadeIn from '@/kit/motion/FadeIn';
import Picture from '@/kit/picture/Picture';
import { colors, dimensions, SecondaryText } from '@/theme';
import type { CmsTile } from '@/types/content';
import { cmsLayoutStyles } from './cmsLayoutStyles';
import { type BlockPlace, openTile } from './cmsTile';
import TileLink from './TileLink';

interface Props {
  tiles: CmsTile[];
  /** 0: two columns; else rows. */
  layout: unknown;
  place: BlockPlace;
}

interface TileProps {
  tile: CmsTile;
  onPress: () => void;
}

const THUMBNAIL = dimensions.width * 0.1;

/** A tile in one of two columns. */
const Tile = ({ tile, onPress }: TileProps) => (
  <TileLink tile={tile} onPress={onPress}>
    <Picture
      path={tile.image}
      width={cmsLayoutStyles.layoutImageFirst.width}
      style={[cmsLayoutStyles.layoutImageFirst, styles.background]}
    />
    {!!tile.title && (
      <SecondaryText numberOfLines={2} style={cmsLayoutStyles.cmsItemTitle}>
        {tile.title}
      </SecondaryText>
    )}
  </TileLink>
);

/** A tile as wide as the screen. */
const Row = ({ tile, onPress }: TileProps) => (
  <TileLink tile={tile} onPress={onPress} style={cmsLayoutStyles.layoutCmsBlockContainer_column}>
    <View style={[cmsLayoutStyles.ViewImageText, styles.rowStart]}>
      <Picture path={tile.image} width={THUMBNAIL} height={THUMBNAIL} />
      {!!tile.title && (
        <SecondaryText numberOfLines={2} style={[cmsLayoutStyles.cmsItemTitle, styles.rowTitle]}>
          {tile.title}
        </SecondaryText>
      )}
    </View>
    <Icon name="arrow-right" size={20} color={colors.secondary} />
  </TileLink>
);

/** The tiles of an editors' block; a tap opens what a tile links to. */
export default function CmsTiles({ tiles, layout, place }: Props) {
  const isGrid = Number(layout) === 0;
  const Entry = isGrid ? Tile : Row;
  return (
    <View style={isGrid ? cmsLayoutStyles.flexRowWrap : cmsLayoutStyles.cmsContainer}>
      {tiles.map((tile, index) => (
        <FadeIn
          key={`${tile.url_key} ${tile.title} ${tile.target_link}`}
          from="below"
          delay={index}
          style={isGrid && cmsLayoutStyles.layoutCmsBlockContainer}
        >
          <Entry tile={tile} onPress={() => openTile(tile, place)} />
        </FadeIn>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: colors.blueBackground },
  rowStart: { flexShrink: 1 },
  rowTitle: { flexShrink: 1, marginBottom: 0, textAlign: 'left' },
});
