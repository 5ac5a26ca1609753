import {
  type ReactNode,
  type Ref,
  Suspense,
  useEffect,
  useImperativeHandle,
  useState,
} from 'react';
import { Pressable, type PressableProps, View, type ViewProps } from 'react-native';
import type { RatingLocation } from '@/components/rating/location';
import { InitialStorageRating, saveLastDate } from '@/components/rating/ratingRecord';
import { succeeded } from '@/http/outcome';
import { send } from '@/http/send';
import { lazyExtra } from '@/kit/loading/lazyExtra';
import { deviceDetails } from '@/platform/deviceDetails';
import { eventType, measurement, trackMixpanel } from '@/shop/analytics';
import { requests } from '@/shop/requests';
import { useAppSelector } from '@/store/hooks';

const RatingSheet = lazyExtra(() => import('./RatingSheet'));

export interface AppRatingSheetRef {
  /** Opens the sheet if the back end wants a rating from this phone. */
  ShouldShowRatingApp(): Promise<void>;
}

interface Props extends Pick<ViewProps, 'onLayout'> {
  ref?: Ref<AppRatingSheetRef>;
  location: RatingLocation;
  /** Shown as a button that opens the sheet. */
  children?: ReactNode;
  buttonProps?: PressableProps;
}

/** Asks how the shopper likes the app. */
export default function AppRatingSheet({ ref, location, onLayout, children, buttonProps }: Props) {
  const phone = useAppSelector(({ auth }) => auth.user?.phone);
  const [openings, setOpenings] = useState(0);
  const open = () => setOpenings((count) => count + 1);

  useEffect(() => {
    InitialStorageRating();
  }, []);

  useImperativeHandle(ref, () => ({
    async ShouldShowRatingApp() {
      const uid = await deviceDetails.uniqueId();
      const response = await send(requests.checkAppRating, phone ? { uid, phone } : { uid });
      const isWanted = succeeded(response) && response.data?.data?.need_rating;
      measurement.logEvent(`rating_check_device_${isWanted ? 'valid' : 'notValid'}`);
      if (!isWanted) return;
      open();
      saveLastDate(location);
    },
  }));

  return (
    <View onLayout={onLayout}>
      {children && (
        <Pressable
          role="button"
          {...buttonProps}
          onPress={() => {
            trackMixpanel(eventType.BUTTON_RATING, { Location: location });
            open();
          }}
        >
          {children}
        </Pressable>
      )}
      <Suspense fallback={null}>
        {openings > 0 && <RatingSheet openings={openings} location={location} />}
      </Suspense>
    </View>
  );
}
