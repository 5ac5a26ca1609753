import { Fragment, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StatusBar,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import PointVoucherCard from '@/components/account/PointVoucherCard';
import IntroTutorial, { type IntroTutorialRef } from '@/components/coachMarks/IntroTutorial';
import IndexCarousel from '@/components/home/IndexCarousel';
import IndexHeader from '@/components/home/IndexHeader';
import Snackbar, { type SnackbarRef } from '@/components/kit/page/Snackbar';
import { useTabBarPlace } from '@/components/kit/page/useTabBarPlace';
import LaterSection from '@/components/kit/section/LaterSection';
import SectionScroll from '@/components/kit/section/SectionScroll';
import AppRatingSheet from '@/components/rating/AppRatingSheet';
import { location } from '@/components/rating/location';
import CodepushDevUpdate from '@/components/updates/CodepushDevUpdate';
import AppConfig from '@/config/AppConfig';
import { Navigate } from '@/navigation/NavigationService';
import { useAppDispatch } from '@/store/hooks';
import { colors } from '@/theme';
import CategoryMenu from './CategoryMenu';
import HomeEnd from './HomeEnd';
import { afterReport, areAllClosed, type Hints } from './hints';
import { Events, InspirationIdeas } from './laterSections';
import { finishStartUp, routeOpeningLink } from './startUp';
import { useHomeChecks } from './useHomeChecks';
import { useRatingPrompt } from './useRatingPrompt';
import { useRefresh } from './useRefresh';

/** Each section has its place for good. */
const keyOf = (position: number) => `homepage items ${position}`;

/** The first tab, and the first thing that the app shows. */
export default function IndexHome() {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const { covered } = useTabBarPlace();
  const refresh = useRefresh();
  const [isScrolled, setIsScrolled] = useState(false);
  const [hints, setHints] = useState<Hints>({});
  const handleCloseTutorial = (report: string) => setHints((known) => afterReport(known, report));
  const coachMarks = useRef<IntroTutorialRef>(null);

  const ratingSheet = useRatingPrompt();

  useHomeChecks();
  useEffect(() => {
    coachMarks.current?.checkFirstOpen();
    return finishStartUp(dispatch);
  }, [dispatch]);

  const hintsAreClosed = areAllClosed(hints);
  useEffect(() => {
    if (hintsAreClosed) routeOpeningLink();
  }, [hintsAreClosed]);

  const wishlistMessages = useRef<SnackbarRef>(null);
  const toggleWishlist = (message: string) =>
    wishlistMessages.current?.callWithAction(message, 'Lihat Wishlist');

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    if (y !== 5) setIsScrolled(y > 5);
  };

  /** From top to bottom; a section that is still to come keeps its place. */
  const sections = {
    banners: <IndexCarousel onRetry={refresh} />,
    pointsAndVouchers: <PointVoucherCard isAbsolute />,
    storeSession: null,
    categories: (
      <CategoryMenu handleCloseTutorial={handleCloseTutorial} tutorial={hints.tutorial} />
    ),
    developerUpdate: AppConfig.codePushDev && <CodepushDevUpdate />,
    reserved: null,
    flashSaleAndDailyDeals: (
      <LaterSection room={960}>
        <Events toggleWishlist={toggleWishlist} />
      </LaterSection>
    ),
    specialOffers: null,
    officialStores: null,
    articles: null,
    alsoReserved: null,
    currentOffers: null,
    shopByStyle: null,
    shopTheLook: null,
    trending: null,
    inspirationIdeas: (
      <LaterSection room={640}>
        <InspirationIdeas />
      </LaterSection>
    ),
    shopByCategory: null,
    reviewReminder: null,
    brandCollection: null,
    recommendations: null,
  };

  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <IndexHeader isScroll={isScrolled} />
      <SectionScroll onPull={refresh} onScroll={follow} contentContainerStyle={styles.content}>
        {/* The phone's status bar has a background of its own, so that the banners' titles stay in sight. */}
        <View style={[styles.statusBar, { height: top }]} />
        {Object.values(sections).map((section, position) => (
          <Fragment key={keyOf(position)}>{section}</Fragment>
        ))}
        <HomeEnd />
      </SectionScroll>
      <IntroTutorial
        ref={coachMarks}
        tutorialName="home"
        handleCloseTutorial={handleCloseTutorial}
        tutorialVoucherDeals={hints.tutorialVoucherDeals}
      />
      <Snackbar
        isHomePage
        ref={wishlistMessages}
        actionHandler={() => Navigate('WishlistPage')}
        style={{ top: 'auto', bottom: covered - 40 }}
      />
      <AppRatingSheet ref={ratingSheet} location={location.HOMEPAGE} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { flexGrow: 1 },
  statusBar: { backgroundColor: colors.secondary },
});
