import { StyleSheet, View } from 'react-native';
import { secondsUntil } from '@/basics/clock';
import { rupiah } from '@/basics/format';
import { copyVoucher } from '@/components/voucher/copyVoucher';
import { useServerClock } from '@/kit/clock/useServerClock';
import Button from '@/kit/controls/Button';
import ProgressBar from '@/kit/progress/ProgressBar';
import { colors, dimensions, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import type { TimedVoucher } from '@/types/availability';
import { useProductDetail } from '../page/ProductDetailContext';
import ClockDigits from './ClockDigits';
import PromoEnds from './PromoEnds';
import { endOfOffer, percentLeft } from './timedVoucher';

interface Props {
  voucher: TimedVoucher;
  /** The server's time when it sent the offer. */
  at: number;
}

/** A special price until the end of the day, with the voucher code that gives it. */
export default function TimedProductVoucher({ voucher, at }: Props) {
  const { callSnackbar } = useProductDetail();
  const now = useServerClock(at);
  const [offer] = voucher.voucherPDP ?? [];
  const seconds = secondsUntil(endOfOffer(offer?.end_time ?? '', at), now);
  // An offer with a text is for members. The price block shows it instead.
  if (!offer || offer.text || !(offer.disc_price > 0) || !seconds) return null;

  const { percent, isGone } = percentLeft(voucher);
  return (
    <View style={styles.block}>
      <View style={styles.card}>
        <PrimaryText style={styles.text}>
          {'Dapatkan harga spesial '}
          <SecondaryTextBold style={styles.price}>{rupiah(offer.disc_price)}</SecondaryTextBold>
        </PrimaryText>
        <ProgressBar
          label="Voucher tersedia"
          percent={percent}
          color={colors.domvelaBlue}
          style={styles.track}
        />
        {isGone ? (
          <SecondaryTextBold style={[styles.code, styles.gone]}>HABIS</SecondaryTextBold>
        ) : (
          <View style={styles.row}>
            <View style={styles.grow}>
              <PrimaryText style={styles.label}>Kode Promo :</PrimaryText>
              <SecondaryTextBold style={styles.code}>{offer.voucher ?? ''}</SecondaryTextBold>
            </View>
            <Button
              small
              icon="copy"
              title="Salin"
              label="Salin kode promo"
              onPress={() => copyVoucher(offer.voucher ?? '', callSnackbar)}
              style={styles.copy}
            />
          </View>
        )}
      </View>
      <PromoEnds>
        <ClockDigits seconds={seconds} />
      </PromoEnds>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.xs },
  card: {
    gap: space.md,
    padding: space.md,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
  },
  text: { fontSize: 14, lineHeight: 22 },
  price: { fontSize: 16 },
  track: { height: 20, borderRadius: 10, backgroundColor: colors.blueBackground },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  grow: { flex: 1 },
  label: { fontSize: 12 },
  code: { fontSize: 18 },
  copy: { width: dimensions.width * 0.3 },
  gone: { textAlign: 'center' },
});
