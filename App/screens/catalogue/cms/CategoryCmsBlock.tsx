import { Pressable, StyleSheet, View } from 'react-native';
import CategoryHeaderDescription from '@/components/content/CategoryHeaderDescription';
import { cmsLayoutStyles } from '@/components/content/cmsLayoutStyles';
import Lottie from '@/components/kit/animation/Lottie';
import Icon from '@/components/kit/icon/Icon';
import FadeIn from '@/components/kit/motion/FadeIn';
import Picture from '@/components/kit/picture/Picture';
import { colors, dimensions, SecondaryText, space } from '@/theme';
import type { CmsBlockDetail, CmsTile } from '@/types/content';
import MattressGuide from '../mattress/MattressGuide';
import { type BlockPlace, openTile } from './cmsTile';
import { useCmsBlock } from './useCmsBlock';

interface Props extends BlockPlace {
  /** The block itself, where the page has it already. */
  cmsParam?: { data?: CmsBlockDetail | null };
  /** "klom": the sister brand's service knows the block. */
  from?: string;
}

const SHOWN = 10;
const MATTRESSES = 'bed-dan-bath/aksesoris-tempat-tidur/matras';

interface TileProps {
  tile: CmsTile;
  onPress: () => void;
}

/** One of two columns. */
const Tile = ({ tile, onPress }: TileProps) => (
  <Pressable
    role="link"
    aria-label={tile.title || tile.name}
    onPress={onPress}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <Picture path={tile.image} style={[cmsLayoutStyles.layoutImageFirst, styles.background]} />
    {!!tile.title && (
      <SecondaryText numberOfLines={2} style={cmsLayoutStyles.cmsItemTitle}>
        {tile.title}
      </SecondaryText>
    )}
  </Pressable>
);

/** One line across the screen. */
const Row = ({ tile, onPress }: TileProps) => (
  <Pressable
    role="link"
    aria-label={tile.title || tile.name}
    onPress={onPress}
    style={({ pressed }) => [
      cmsLayoutStyles.layoutCmsBlockContainer_column,
      pressed && styles.pressed,
    ]}
  >
    <View style={[cmsLayoutStyles.ViewImageText, styles.rowStart]}>
      <Picture path={tile.image} style={styles.thumbnail} />
      {!!tile.title && (
        <SecondaryText numberOfLines={2} style={[cmsLayoutStyles.cmsItemTitle, styles.rowTitle]}>
          {tile.title}
        </SecondaryText>
      )}
    </View>
    <Icon name="arrow-right" size={20} color={colors.secondary} />
  </Pressable>
);

/** What the editors put above a product list: banners, a guide, ways to narrower lists. */
export default function CategoryCmsBlock({
  urlKey,
  companyCode = '',
  cmsParam,
  itmData,
  from,
}: Props) {
  const { data, fetching } = useCmsBlock(cmsParam ? '' : urlKey, companyCode, from);
  const block = cmsParam?.data ?? data;
  if (Number(block?.status) !== SHOWN) return null;
  const { header_description = [], content = [], page_layout } = block ?? {};
  const isTiles = String(page_layout) === '0';
  const Entry = isTiles ? Tile : Row;
  return (
    <View style={styles.block}>
      {header_description.length > 0 && (
        <CategoryHeaderDescription
          headerdescription={header_description}
          companyCode={companyCode}
        />
      )}
      {!header_description.length && urlKey?.includes(MATTRESSES) && <MattressGuide />}
      {fetching ? (
        <Lottie />
      ) : (
        <View style={isTiles ? cmsLayoutStyles.flexRowWrap : cmsLayoutStyles.cmsContainer}>
          {content.map((tile, index) => (
            <FadeIn
              key={`${tile.url_key} ${tile.title} ${tile.target_link}`}
              from="below"
              delay={index}
              style={isTiles && cmsLayoutStyles.layoutCmsBlockContainer}
            >
              <Entry tile={tile} onPress={() => openTile(tile, { urlKey, companyCode, itmData })} />
            </FadeIn>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.sm, paddingVertical: space.sm },
  pressed: { opacity: 0.8 },
  background: { backgroundColor: colors.blueBackground },
  thumbnail: { width: dimensions.width * 0.1, height: dimensions.width * 0.1 },
  rowStart: { flexShrink: 1 },
  rowTitle: { flexShrink: 1, marginBottom: 0, textAlign: 'left' },
});
