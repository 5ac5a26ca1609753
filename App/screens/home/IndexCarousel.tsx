import { lazy, Suspense, useEffect } from 'react';
import Shimmer from '@/components/Shimmer';
import AppConfig from '@/config/AppConfig';
import HomeActions from '@/store/home';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import BannerSlider, { slideSize } from './BannerSlider';

const PromoJumpField = lazy(() => import('./PromoJumpField'));

/** The promotions at the top of the page. */
export default function IndexCarousel() {
  const dispatch = useAppDispatch();
  const banners = useAppSelector(({ home }) => home.banner);
  const isFetching = useAppSelector(({ home }) => home.fetching);

  useEffect(() => {
    dispatch(HomeActions.homeRequest());
  }, [dispatch]);

  return (
    <>
      {isFetching || !banners?.length ? (
        <Shimmer {...slideSize} radius={0} />
      ) : (
        <BannerSlider banners={banners} />
      )}
      {AppConfig.showZimoTextInput && (
        <Suspense fallback={null}>
          <PromoJumpField />
        </Suspense>
      )}
    </>
  );
}
