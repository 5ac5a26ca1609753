import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { NumberWithCommas } from '@/basics/format';
import Lottie from '@/kit/animation/Lottie';
import Icon from '@/kit/icon/Icon';
import { useHasMounted } from '@/kit/loading/useHasMounted';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { arePointsMissing, customerOf } from '@/store/customer';
import { useAppSelector, useRefetchOnAppReturn } from '@/store/hooks';
import UserActions from '@/store/user';
import {
  colors,
  dimensions,
  fonts,
  PrimaryTextBold,
  radii,
  SecondaryTextBold,
  shadow,
  space,
  textScale,
} from '@/theme';
import { Normalize } from '@/theme/Normalize';
import { countVouchers } from './countVouchers';
import { useLoadMissing } from './useLoadMissing';

const TOKEN_MISSING = 'Token not found';
const MAX_FULL_SIZE_LENGTH = 5;
const PADDING = 10;
const OVERLAP = 30;

/** Two lines of text and the padding around them. */
const HEIGHT = Normalize(46) * textScale + 2 * PADDING;

/** How far the card extends below the section that it overlaps. */
export const cardRoom = HEIGHT - OVERLAP;

/** The font size for an amount: smaller for a long one, which has to fit at any text size. */
function sizeFor(amount?: number) {
  const { length } = String(amount ?? '');
  if (length <= MAX_FULL_SIZE_LENGTH) return Normalize(fonts.md);
  return Normalize((0.39 * dimensions.width) / (length + 3)) / textScale;
}

interface HalfProps {
  /** What a screen reader says while the amount is loading. */
  label: string;
  picture: ImageSourcePropType;
  busy: boolean;
  onPress: () => void;
  children: ReactNode;
}

function Half({ label, picture, busy, onPress, children }: HalfProps) {
  return (
    <Pressable
      role="button"
      aria-label={busy ? label : undefined}
      aria-busy={busy}
      onPress={onPress}
      style={({ pressed }) => [styles.half, pressed && styles.pressed]}
    >
      <Image source={picture} style={styles.picture} />
      <View style={styles.texts}>{busy ? <Lottie customSize={Normalize(40)} /> : children}</View>
      <Icon name="chevron-right" size={18} />
    </Pressable>
  );
}

interface Props {
  /** The card overlaps the lower end of the section above it. */
  isAbsolute?: boolean;
}

/** Shows the customer's points and number of vouchers; a tap on either opens its page. */
export default function PointVoucherCard({ isAbsolute }: Props) {
  const navigation = useNavigation();
  const isSignedIn = useAppSelector((state) => Boolean(customerOf(state)));
  const record = useAppSelector(({ user }) => user);
  const { member, voucher, errVoucher, onlineVoucher, errOnlineVoucher } = record;
  // Known numbers stay visible during a refetch. Once that fails, the number may be wrong.
  const areStoreVouchersKnown = 'arrvoucher' in voucher;
  const isCountLoading =
    !(areStoreVouchersKnown || errVoucher) || !(onlineVoucher || errOnlineVoucher);
  // Guests have no vouchers: their errors come from pull-to-refresh on the home tab.
  const failures = isSignedIn ? [errVoucher, errOnlineVoucher].filter(Boolean) : [];
  const hasFailed = failures.some((err) => err !== TOKEN_MISSING);
  // The card requests missing data once it has mounted.
  const isRequested = useHasMounted();
  const isMissing = useAppSelector(arePointsMissing);

  const loadMissing = useLoadMissing();
  useRefetchOnAppReturn(
    // A customer who becomes a member at a store's till has points from then on.
    UserActions.userRequest,
    UserActions.userMemberRequest,
    UserActions.userVoucherRequest,
    UserActions.userOnlineVoucherRequest,
  );
  const openPoints = () => {
    if (isMissing && !record.fetchingMember) return loadMissing();
    trackMixpanel(eventType.MY_ACCOUNT, { Name: 'Tukar Poin' });
    trackMixpanel(eventType.VIEW_POINT_PAGE);
    navigation.navigate(isSignedIn ? 'PointPage' : 'Profile');
  };

  const openVouchers = () => {
    trackMixpanel(eventType.MY_ACCOUNT, { Name: 'Voucher Saya' });
    if (!isSignedIn) return navigation.navigate('Profile');
    if (failures.length) loadMissing();
    // Vouchers stored on the phone work at the till, where there may be no connection.
    if (areStoreVouchersKnown || !failures.length) navigation.navigate('VoucherPage');
  };

  const size = sizeFor(member.point_amount);
  const largeText = { fontSize: size };
  const smallText = { fontSize: Math.min(size, Normalize(fonts.sm)) };
  const errorText = <SecondaryTextBold style={smallText}>Error, Coba Lagi</SecondaryTextBold>;
  const card = (
    <View style={[styles.card, shadow]}>
      <Half
        label="Poin"
        picture={require('@/assets/images/domvela/point_result.webp')}
        busy={isMissing && (record.fetchingMember || !isRequested)}
        onPress={openPoints}
      >
        {isMissing ? (
          errorText
        ) : (
          <>
            <PrimaryTextBold adjustsFontSizeToFit numberOfLines={1} style={largeText}>
              {NumberWithCommas(member.point || 0)}{' '}
              <PrimaryTextBold style={smallText}>Point</PrimaryTextBold>
            </PrimaryTextBold>
            <PrimaryTextBold adjustsFontSizeToFit numberOfLines={1} style={largeText}>
              (<PrimaryTextBold style={smallText}>Rp.</PrimaryTextBold>{' '}
              {NumberWithCommas(member.point_amount || 0)})
            </PrimaryTextBold>
          </>
        )}
      </Half>
      <View style={styles.middle}>
        <View style={styles.divider} />
      </View>
      <Half
        label="Voucher"
        picture={require('@/assets/images/domvela/voucher_result.webp')}
        busy={isSignedIn && !hasFailed && isCountLoading}
        onPress={openVouchers}
      >
        {hasFailed ? (
          errorText
        ) : (
          <PrimaryTextBold adjustsFontSizeToFit numberOfLines={1} style={largeText}>
            {countVouchers(record)}
            <PrimaryTextBold style={smallText}> Voucher</PrimaryTextBold>
          </PrimaryTextBold>
        )}
      </Half>
    </View>
  );
  if (!isAbsolute) return card;
  return <View style={styles.over}>{card}</View>;
}

const styles = StyleSheet.create({
  card: {
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: space.lg,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  over: { zIndex: 1, marginTop: -OVERLAP },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingVertical: PADDING,
    paddingHorizontal: 6,
  },
  pressed: { opacity: 0.6 },
  picture: { width: 20, height: 20 },
  texts: { flex: 1, alignItems: 'flex-start', marginLeft: 8 },
  middle: { width: '2%', alignSelf: 'stretch', alignItems: 'center', paddingVertical: 12 },
  divider: { width: 1, flex: 1, backgroundColor: colors.primary },
});
