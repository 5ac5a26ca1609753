import { useEffect, useEffectEvent } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import AppConfig from '@/config/AppConfig';
import { useApiRequest } from '@/library/http/apiRequest';
import { pathOf } from '@/library/http/define';
import { requests } from '@/library/http/requests';
import { colors, dimensions, radii, SecondaryTextMedium, space } from '@/theme';
import type { CmsBlockDetail, CmsTile } from '@/types/content';
import { WithContext } from '../context/PageContext';
import Icon from '../icon/Icon';
import Picture from '../Picture';
import CategoryHeaderDescription from './CategoryHeaderDescription';
import { type BlockPlace, openTile } from './cmsTile';
import MattressGuide from './mattress/MattressGuide';

interface Props extends BlockPlace {
  /** The block itself, where the page has it already. */
  cmsParam?: { data?: CmsBlockDetail | null };
  /** Runs once the block, or its absence, is known. */
  onArrival?: () => void;
  /** "klom": the sister brand's service knows the block. */
  from?: string;
}

const SHOWN = 10;
const MATTRESSES = 'bed-dan-bath/aksesoris-tempat-tidur/matras';

function Tile({ tile, isRow, onPress }: { tile: CmsTile; isRow: boolean; onPress: () => void }) {
  return (
    <Pressable
      role="link"
      aria-label={tile.title || tile.name}
      onPress={onPress}
      style={({ pressed }) => [isRow ? styles.row : styles.tile, pressed && styles.pressed]}
    >
      <Picture path={tile.image} style={isRow ? styles.thumbnail : styles.picture} />
      {!!tile.title && (
        <SecondaryTextMedium numberOfLines={2} style={isRow ? styles.rowTitle : styles.title}>
          {tile.title}
        </SecondaryTextMedium>
      )}
      {isRow && <Icon name="arrow-right" size={20} color={colors.secondary} />}
    </Pressable>
  );
}

/** What the editors put above a product list: banners, a guide, ways to narrower lists. */
function CategoryCmsBlock({ urlKey, companyCode = '', cmsParam, itmData, from, onArrival }: Props) {
  const { get, data } = useApiRequest<CmsBlockDetail>(from === 'klom' && AppConfig.pravoUrl);
  const arrived = useEffectEvent(() => onArrival?.());

  useEffect(() => {
    if (!urlKey) return;
    const path = pathOf(requests.getCmsBlockDetail, urlKey.replace(/\.html$/, ''));
    get(companyCode === 'ZBT' ? `orv${path}` : path, null, () => arrived());
  }, [get, urlKey, companyCode]);

  const block = cmsParam?.data ?? data;
  if (Number(block?.status) !== SHOWN) return null;
  const { header_description = [], content = [], page_layout } = block ?? {};
  const isTiles = String(page_layout) === '0';
  const tiles = content.map((tile) => (
    <Tile
      key={`${tile.url_key} ${tile.title} ${tile.target_link}`}
      tile={tile}
      isRow={!isTiles}
      onPress={() => openTile(tile, { urlKey, companyCode, itmData })}
    />
  ));
  return (
    <View style={styles.block}>
      {header_description.length > 0 && (
        <CategoryHeaderDescription
          headerdescription={header_description}
          companyCode={companyCode}
        />
      )}
      {!header_description.length && urlKey?.includes(MATTRESSES) && <MattressGuide />}
      {isTiles ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <View style={styles.tiles}>{tiles}</View>
        </ScrollView>
      ) : (
        tiles
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.sm, paddingVertical: space.sm },
  tiles: { flexDirection: 'row', gap: space.md, paddingHorizontal: space.md },
  tile: { width: 136, gap: space.xs },
  pressed: { opacity: 0.8 },
  picture: {
    width: '100%',
    aspectRatio: 480 / 270,
    borderRadius: radii.md,
    backgroundColor: colors.blueBackground,
  },
  title: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: Math.max(dimensions.width * 0.14, 48),
    paddingHorizontal: space.lg,
  },
  thumbnail: { width: 40, height: 40, borderRadius: radii.sm },
  rowTitle: { flex: 1, fontSize: 13 },
});

export default WithContext(CategoryCmsBlock);
