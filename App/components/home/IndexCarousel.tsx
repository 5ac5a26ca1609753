import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import AppConfig from '@/config/AppConfig';
import Button from '@/kit/controls/Button';
import { firstScreen } from '@/kit/loading/firstScreen';
import Shimmer from '@/kit/loading/Shimmer';
import { useHasMounted } from '@/kit/loading/useHasMounted';
import HomeActions from '@/store/home';
import { useAppDispatch, useAppSelector, useRefetchOnAppReturn } from '@/store/hooks';
import { colors, SecondaryTextMedium, space } from '@/theme';
import BannerSlider, { slideSize } from './BannerSlider';

const PromoJumpField = lazy(() => import('./PromoJumpField'));

/** The promotions at the top of the home tab. */
export default function IndexCarousel({ onRetry }: { onRetry: () => void }) {
  const dispatch = useAppDispatch();
  const banners = useAppSelector(({ home }) => home.banner);
  const fetching = useAppSelector(({ home }) => home.fetching);
  const isAnswered = useAppSelector(({ home }) => Boolean(home.banner || home.bannerError));

  const isRequested = useHasMounted();
  const [hasPicture, setHasPicture] = useState(false);

  useRefetchOnAppReturn(HomeActions.homeRequest);
  useEffect(() => {
    if (!firstScreen.isLoading()) dispatch(HomeActions.homeRequest());
  }, [dispatch]);

  return (
    <>
      {banners?.length ? (
        <BannerSlider
          banners={banners}
          hasPicture={hasPicture}
          onPicture={() => setHasPicture(true)}
        />
      ) : !fetching && isAnswered && isRequested ? (
        <View style={styles.failure}>
          <SecondaryTextMedium>Promo belum dapat dimuat.</SecondaryTextMedium>
          <Button small title="Coba Lagi" onPress={onRetry} />
        </View>
      ) : (
        <Shimmer {...slideSize} radius={0} />
      )}
      {AppConfig.showZimoTextInput && (
        <Suspense fallback={null}>
          <PromoJumpField />
        </Suspense>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  failure: {
    ...slideSize,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.md,
    backgroundColor: colors.blueBackground,
  },
});
