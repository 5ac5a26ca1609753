import { Fragment, type ReactNode, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import PointVoucherCard, { cardRoom } from '@/components/account/PointVoucherCard';
import { slideSize } from '@/components/home/BannerSlider';
import IndexCarousel from '@/components/home/IndexCarousel';
import IndexHeader from '@/components/home/IndexHeader';
import { useWishlistMessages } from '@/components/productCard/wishlist/useWishlistMessages';
import CodepushDevUpdate from '@/components/updates/CodepushDevUpdate';
import AppConfig from '@/config/AppConfig';
import { useHasMounted } from '@/kit/loading/useHasMounted';
import Snackbar from '@/kit/page/Snackbar';
import { useTabBarPlace } from '@/kit/page/useTabBarPlace';
import LaterSection from '@/kit/section/LaterSection';
import SectionScroll from '@/kit/section/SectionScroll';
import StatusBarTexts from '@/platform/StatusBarTexts';
import { colors, dimensions, space } from '@/theme';
import BesideSections from './BesideSections';
import { afterReport, areAllClosed, type UnclosedHints } from './hints';
import {
  ArticleSlider,
  BrandCollection,
  CurrentOffer,
  Events,
  ExploreByCategory,
  ExploreByTrending,
  FavouriteCategories,
  HomeRecommendations,
  InspirationIdeas,
  OfficialStore,
  ReviewReminder,
  RoomInspirations,
  ShopTheLook,
  SpecialOfferSection,
} from './laterSections';
import CategoryMenu from './menu/CategoryMenu';
import StoreSessionBanner from './storeSession/StoreSessionBanner';
import { useRefresh } from './useRefresh';

/** A section keeps its position, so the position is its key. */
const keyOf = (position: number) => `homepage items ${position}`;

/** Builds a section later; until then a placeholder of about its height takes its place. */
const renderLater = (expectedHeight: number, section: ReactNode) => (
  <LaterSection expectedHeight={expectedHeight}>{section}</LaterSection>
);

/** The first tab, and the first thing that the app shows. */
export default function IndexHome() {
  const { top } = useSafeAreaInsets();
  const { covered } = useTabBarPlace();
  const refresh = useRefresh();
  const [isScrolled, setIsScrolled] = useState(false);
  const [hints, setHints] = useState<UnclosedHints>({});
  const handleCloseTutorial = (report: string) =>
    setHints((current) => afterReport(current, report));

  // The first render has only the bars and the categories; the rest follows a moment later.
  const hasMounted = useHasMounted();

  const { snackbar, tellWithWishlistLink: toggleWishlist } = useWishlistMessages();

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    if (y !== 5) setIsScrolled(y > 5);
  };

  const categories = (
    <CategoryMenu handleCloseTutorial={handleCloseTutorial} tutorial={hints.tutorial} />
  );

  /** In the same places as in `sections`: otherwise React would mount the categories anew. */
  const firstSections = () => ({
    banners: <View style={styles.banners} />,
    pointsAndVouchers: <View style={styles.pointsAndVouchers} />,
    storeSession: null,
    categories,
  });

  /** All sections from top to bottom. */
  const sections = () => ({
    banners: <IndexCarousel onRetry={refresh} />,
    pointsAndVouchers: <PointVoucherCard isAbsolute />,
    storeSession: <StoreSessionBanner />,
    categories,
    developerUpdate: AppConfig.codePushDev && <CodepushDevUpdate />,
    favouriteCategories: renderLater(83 + dimensions.width * 0.22, <FavouriteCategories />),
    flashSaleAndDailyDeals: renderLater(960, <Events toggleWishlist={toggleWishlist} />),
    specialOffers: renderLater(
      620,
      <SpecialOfferSection toggleWishlist={toggleWishlist} hasHint={areAllClosed(hints)} />,
    ),
    officialStores: renderLater(660, <OfficialStore />),
    articles: renderLater(180, <ArticleSlider />),
    roomInspirations: renderLater(270, <RoomInspirations />),
    currentOffers: renderLater(620, <CurrentOffer />),
    shopByStyle: renderLater(
      620,
      <SpecialOfferSection isShopByStyle toggleWishlist={toggleWishlist} />,
    ),
    shopTheLook: renderLater(370, <ShopTheLook identifier="homepage" />),
    trending: renderLater(390, <ExploreByTrending />),
    inspirationIdeas: renderLater(640, <InspirationIdeas />),
    shopByCategory: renderLater(210, <ExploreByCategory />),
    reviewReminder: renderLater(0, <ReviewReminder />),
    brandCollection: renderLater(300, <BrandCollection />),
    recommendations: renderLater(1900, <HomeRecommendations toggleWishlist={toggleWishlist} />),
  });

  return (
    <View style={styles.page}>
      <StatusBarTexts color="light" />
      <IndexHeader isScroll={isScrolled} />
      <SectionScroll
        onPull={refresh}
        onScroll={handleScroll}
        contentContainerStyle={{ paddingBottom: covered + space.lg }}
      >
        {/* The banners begin below the phone's status bar, which would cover their titles. */}
        <View style={[styles.statusBar, { height: top }]} />
        {Object.values(hasMounted ? sections() : firstSections()).map((section, position) => (
          <Fragment key={keyOf(position)}>{section}</Fragment>
        ))}
      </SectionScroll>
      {hasMounted && (
        <>
          <BesideSections isScrolled={isScrolled} hints={hints} onHint={handleCloseTutorial} />
          <Snackbar isHomePage ref={snackbar} style={{ top: 'auto', bottom: covered - 40 }} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  banners: { ...slideSize, backgroundColor: colors.lightGrey },
  pointsAndVouchers: { height: cardRoom },
  statusBar: { backgroundColor: colors.secondary },
});
