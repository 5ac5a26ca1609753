import { Image, StyleSheet, View } from 'react-native';
import { NumberWithCommas } from '@/basics/format';
import Button from '@/kit/controls/Button';
import Shimmer from '@/kit/loading/Shimmer';
import { useHasMounted } from '@/kit/loading/useHasMounted';
import { arePointsMissing } from '@/store/customer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import { PrimaryText, PrimaryTextBold, space } from '@/theme';

const pictures = {
  point: require('@/assets/images/domvela/point_result.webp'),
  voucher: require('@/assets/images/domvela/voucher_result.webp'),
};

interface Props {
  /** Shows the points and their value in rupiah instead of the number of vouchers. */
  point?: boolean;
  /**
   * The number of vouchers; null while it isn't known. If undefined, the bar shows the total amount
   * of the store vouchers instead.
   */
  voucherCount?: number | null;
}

/** Shows above a list how many points or vouchers the customer has. */
export default function PointSummaryBar({ point, voucherCount }: Props) {
  const dispatch = useAppDispatch();
  const { member, voucher, fetchingMember } = useAppSelector(({ user }) => user);
  const isMissing = useAppSelector(arePointsMissing);
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  // The page requests the points once it has mounted; until then they count as loading.
  const isRequested = useHasMounted();
  const sum = 'totamount' in voucher ? voucher.totamount : 0;
  if (!isSignedIn) return null;
  if (voucherCount === null) return <View style={styles.bar} />;
  if (point && isMissing)
    return (
      <View style={styles.bar}>
        {fetchingMember || !isRequested ? (
          <Shimmer width={180} />
        ) : (
          <>
            <PrimaryText>Poin belum dapat dimuat</PrimaryText>
            <Button
              small
              kind="text"
              title="Coba Lagi"
              onPress={() => dispatch(UserActions.userMemberRequest())}
            />
          </>
        )}
      </View>
    );
  return (
    <View style={styles.bar}>
      <Image source={point ? pictures.point : pictures.voucher} style={styles.icon} />
      {point ? (
        <PrimaryTextBold style={styles.text}>
          {NumberWithCommas(member.point || 0)}
          <PrimaryTextBold style={styles.small}> Point </PrimaryTextBold>(
          <PrimaryTextBold style={styles.small}>Rp.</PrimaryTextBold>
          {NumberWithCommas(member.point_amount || 0)})
        </PrimaryTextBold>
      ) : (
        <PrimaryTextBold style={styles.text}>
          {voucherCount === undefined ? NumberWithCommas(sum || 0) : voucherCount}
          <PrimaryTextBold style={styles.small}> Voucher</PrimaryTextBold>
        </PrimaryTextBold>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    minHeight: 44,
    backgroundColor: '#F9FAFC',
  },
  icon: { width: 16, height: 16 },
  text: { fontSize: 16 },
  small: { fontSize: 12 },
});
