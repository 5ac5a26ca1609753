import { Pressable, StyleSheet, View } from 'react-native';
import IconButton from '@/components/kit/controls/IconButton';
import Picture from '@/components/kit/picture/Picture';
import ProductLastSeen from '@/components/productCard/row/ProductLastSeen';
import { searchHistoryStyles } from '@/components/productCard/row/searchHistoryStyles';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import PrevSearchActions from '@/store/prevSearch';
import { dimensions, PrimaryText, SecondaryTextBold, space } from '@/theme';
import KeywordChip from '../KeywordChip';
import { openPromotion } from '../openResult';
import { promotionsOf } from './promotions';

interface Props {
  onSearch: (keyword: string, campaign: string) => void;
}

const LAST_SEARCHES = 6;

/** What the search page offers before anything is typed. */
export default function SearchStart({ onSearch }: Props) {
  const dispatch = useAppDispatch();
  const { promoBanner, getCustom } = useAppSelector(({ misc }) => misc);
  const lastSearches = useAppSelector(({ prevSearch }) => prevSearch.data);
  const popularSearch = useAppSelector(({ log }) => log.popularSearch) ?? [];
  const banner = promoBanner?.[0];
  const promotions = promotionsOf(getCustom);

  return (
    <>
      {banner?.img_src && (
        <Pressable
          role="link"
          aria-label="Promo"
          onPress={() => openPromotion(banner, 'popular-banner-promo')}
        >
          <Picture path={banner.img_src} fit="cover" style={styles.banner} />
        </Pressable>
      )}
      {!promoBanner && <View style={styles.banner} />}
      {lastSearches.length > 0 && (
        <View style={searchHistoryStyles.container}>
          <View style={styles.head}>
            <SecondaryTextBold role="heading" style={searchHistoryStyles.headerText}>
              Pencarian Terakhir
            </SecondaryTextBold>
            <Pressable
              role="button"
              hitSlop={12}
              onPress={() => dispatch(PrevSearchActions.prevSearchReset())}
            >
              <PrimaryText style={searchHistoryStyles.eraseHistoryStyle}>Hapus Semua</PrimaryText>
            </Pressable>
          </View>
          <View style={styles.chips}>
            {lastSearches.slice(0, LAST_SEARCHES).map((keyword) => (
              <View key={keyword} style={searchHistoryStyles.prevSearchView}>
                <Pressable
                  role="button"
                  aria-label={`Cari ${keyword}`}
                  hitSlop={{ top: 8, bottom: 8, left: 12 }}
                  onPress={() => onSearch(keyword, 'last-search')}
                  style={styles.keyword}
                >
                  <PrimaryText style={searchHistoryStyles.capsuleText}>{keyword}</PrimaryText>
                </Pressable>
                <IconButton
                  icon="close"
                  label={`Hapus ${keyword}`}
                  size={14}
                  hitSlop={{ top: 12, bottom: 12, left: 4, right: 12 }}
                  onPress={() => dispatch(PrevSearchActions.prevSearchRemove(keyword))}
                />
              </View>
            ))}
          </View>
        </View>
      )}
      <ProductLastSeen FromIndexSearch />
      {promotions.length + popularSearch.length > 0 && (
        <View style={searchHistoryStyles.container}>
          <SecondaryTextBold role="heading" style={searchHistoryStyles.headerText}>
            Pencarian Populer
          </SecondaryTextBold>
          <View style={styles.chips}>
            {promotions.map((promotion) => (
              <KeywordChip
                key={`${promotion.name} ${promotion.url_key}`}
                text={promotion.name}
                onPress={() => openPromotion(promotion, 'popular-search-promo')}
              />
            ))}
            {popularSearch.map((keyword) => (
              <KeywordChip
                key={keyword}
                text={keyword}
                onPress={() => onSearch(keyword, 'popular_search')}
              />
            ))}
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: dimensions.width * 0.07 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  keyword: { flexShrink: 1 },
});
