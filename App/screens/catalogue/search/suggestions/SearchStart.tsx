import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import ProductLastSeen from '@/components/productCard/row/ProductLastSeen';
import { searchHistoryStyles } from '@/components/productCard/row/searchHistoryStyles';
import IconButton from '@/kit/controls/IconButton';
import Shimmer from '@/kit/loading/Shimmer';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import Picture from '@/kit/picture/Picture';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import PrevSearchActions from '@/store/prevSearch';
import { dimensions, PrimaryText, SecondaryTextBold, space } from '@/theme';
import { openPromotion } from '../openResult';
import PopularSearches from './PopularSearches';
import { promotionsOf } from './promotions';

interface Props {
  onSearch: (keyword: string, campaign: string) => void;
}

const LAST_SEARCHES = 6;

/** How long the page waits for all of its content before it shows what has arrived. */
const WAIT = 3000;

/**
 * What the search page offers before anything is typed. Nothing moves once it shows: the banner has
 * reserved space, and content that arrives late shows below the rest.
 */
export default function SearchStart({ onSearch }: Props) {
  const dispatch = useAppDispatch();
  const { promoBanner, getCustom } = useAppSelector(({ misc }) => misc);
  const lastSearches = useAppSelector(({ prevSearch }) => prevSearch.data);
  const words = useAppSelector(({ log }) => log.popularSearch);
  const seenProducts = useAppSelector(({ productLastSeen }) => productLastSeen.data);
  const promotions = promotionsOf(getCustom);
  const banner = promoBanner?.[0];
  const [hasBannerRoom] = useState(!promoBanner || Boolean(banner?.img_src));

  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), WAIT);
    return () => clearTimeout(timer);
  }, []);

  const [isPopularFirst, setIsPopularFirst] = useState<boolean>();
  const isComplete = Boolean(seenProducts && getCustom && words);
  const hasPopular = promotions.length > 0 || Boolean(words?.length);
  if (isPopularFirst === undefined && (isComplete || (isLate && hasPopular)))
    setIsPopularFirst(!seenProducts);

  const lastSeen = <ProductLastSeen key="seen" FromIndexSearch />;
  const popular = isPopularFirst !== undefined && (
    <PopularSearches
      key="popular"
      promotions={promotions}
      words={words ?? []}
      onSearch={onSearch}
    />
  );

  return (
    // When a search is removed, what follows it moves to its place.
    <DoubleTapGuard step={lastSearches.length} style={styles.all}>
      {hasBannerRoom && (
        <View style={styles.banner}>
          {banner?.img_src && (
            <Pressable
              role="link"
              aria-label="Promo"
              hitSlop={{ bottom: 20 }}
              onPress={() => openPromotion(banner, 'popular-banner-promo')}
            >
              <Picture
                path={banner.img_src}
                fit="cover"
                width={dimensions.width}
                style={styles.banner}
              />
            </Pressable>
          )}
        </View>
      )}
      {lastSearches.length > 0 && (
        <View style={searchHistoryStyles.container}>
          <View style={styles.head}>
            <SecondaryTextBold role="heading" style={searchHistoryStyles.headerText}>
              Pencarian Terakhir
            </SecondaryTextBold>
            <Pressable
              role="button"
              hitSlop={16}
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
                  hitSlop={{ top: 8, bottom: 8 }}
                  onPress={() => onSearch(keyword, 'last-search')}
                  style={styles.keyword}
                >
                  <PrimaryText style={[searchHistoryStyles.capsuleText, styles.word]}>
                    {keyword}
                  </PrimaryText>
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
      {isPopularFirst ? [popular, lastSeen] : [lastSeen, popular]}
      {isPopularFirst === undefined && !isLate && (
        <View style={searchHistoryStyles.container}>
          <Shimmer width="40%" />
          <Shimmer height={36} radius={18} />
        </View>
      )}
    </DoubleTapGuard>
  );
}

const styles = StyleSheet.create({
  all: { flexGrow: 1 },
  banner: { width: '100%', height: dimensions.width * 0.07 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  // Browsers enlarge the touch area of small controls. Without this room, the areas of a short word
  // and of its close button would cover each other.
  keyword: {
    flexShrink: 1,
    zIndex: 1,
    minWidth: 44,
    alignItems: 'center',
    marginLeft: -space.md,
    paddingLeft: space.md,
  },
  word: { maxWidth: '100%' },
});
