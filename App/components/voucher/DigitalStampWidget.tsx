import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import FadeIn from '@/kit/motion/FadeIn';
import { useTabBarPlace } from '@/kit/page/useTabBarPlace';
import { eventType, trackMixpanel } from '@/shop/analytics';
import DigitalStampActions from '@/store/digistamp';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { dimensions, radii, space } from '@/theme';
import type { StampExchangePeriod } from '@/types/membership';
import { isExchangeOpen } from './stampWindow';

const LABEL = 'Domvela Stamp Rewards';
const LOWEST = dimensions.height * 0.1;

interface Props {
  /** Floats over the page until it is closed; without it, a banner within the page. */
  isFloating?: boolean;
  /** Hides the floating picture while the page is scrolled down. */
  isAside?: boolean;
}

/** Leads to the stamp programme while stamps can be exchanged. */
export default function DigitalStampWidget({ isFloating, isAside }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const period = useAppSelector(({ digistamp }) => digistamp.period);
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const { covered } = useTabBarPlace();
  const [isClosed, setIsClosed] = useState(false);
  // Keeps the last period while it is refetched, and when that fails.
  const [exchange, setExchange] = useState<{ period: StampExchangePeriod; isOpen: boolean }>();
  if (period && period !== exchange?.period)
    setExchange({ period, isOpen: isExchangeOpen(period) });
  useEffect(() => {
    dispatch(DigitalStampActions.exchangePeriodRequest());
  }, [dispatch]);

  if (isClosed || !exchange?.isOpen) return null;
  const open = () => {
    trackMixpanel(eventType.DS_WIDGET, { location: isFloating ? 'Floating Icon' : 'banner' });
    navigation.navigate(isSignedIn ? 'DigitalStamps' : 'Profile');
  };
  if (!isFloating)
    return (
      <Pressable role="button" aria-label={LABEL} onPress={open} style={styles.banner}>
        <Image
          source={require('@/assets/images/DomvelaStamps/BannerDigistamp.webp')}
          style={styles.picture}
        />
      </Pressable>
    );
  if (isAside) return null;
  return (
    <FadeIn from="right" style={[styles.floating, { bottom: Math.max(covered, LOWEST) }]}>
      <Pressable role="button" aria-label={LABEL} onPress={open} style={styles.icon}>
        <Image
          source={require('@/assets/images/DomvelaStamps/floatingIcon.png')}
          style={styles.picture}
        />
      </Pressable>
      <IconButton
        icon="close"
        label={`Tutup ${LABEL}`}
        size={22}
        color="#555761"
        hitSlop={14}
        onPress={() => setIsClosed(true)}
        style={styles.close}
      />
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  banner: {
    width: dimensions.width - 2 * space.lg,
    aspectRatio: 1151 / 485,
    alignSelf: 'center',
    marginTop: space.xl,
    borderRadius: radii.md,
    overflow: 'hidden',
  },
  floating: {
    position: 'absolute',
    right: 0,
    width: dimensions.width * 0.3,
    aspectRatio: 1,
  },
  icon: { flex: 1 },
  picture: { width: '100%', height: '100%', resizeMode: 'contain' },
  /** Keeps the touch area within the screen, or else browsers could scroll the page sideways. */
  close: { position: 'absolute', top: 0, right: space.md },
});
