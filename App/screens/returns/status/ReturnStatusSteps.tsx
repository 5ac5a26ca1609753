import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { asCurrent } from '@/kit/controls/asCurrent';
import Icon from '@/kit/icon/Icon';
import { colors, PrimaryTextMedium, space } from '@/theme';
import type { ReturnStatus } from '@/types/returns';

interface Props {
  /** Missing for a return request that was just sent. */
  status?: ReturnStatus['status'];
  criteriaId?: number;
}

const steps = [
  {
    label: 'Proses Verifikasi',
    reachedPicture: require('@/assets/images/domvela/refund_step_indicator/verification.webp'),
    aheadPicture: require('@/assets/images/domvela/refund_step_indicator/verification_deactive.webp'),
  },
  {
    label: 'Menunggu Jadwal Penjemputan',
    reachedPicture: require('@/assets/images/domvela/refund_step_indicator/schedule.webp'),
    aheadPicture: require('@/assets/images/domvela/refund_step_indicator/schedule_deactive.webp'),
  },
  {
    label: 'Pengembalian Produk',
    reachedPicture: require('@/assets/images/domvela/refund_step_indicator/return.webp'),
    aheadPicture: require('@/assets/images/domvela/refund_step_indicator/return_deactive.webp'),
  },
  {
    label: 'Pengembalian Berhasil',
    reachedPicture: require('@/assets/images/domvela/refund_step_indicator/success.webp'),
    aheadPicture: require('@/assets/images/domvela/refund_step_indicator/success_deactive.webp'),
  },
];

const AHEAD = '#BFBFBF';

/** The step of each status; all others are at the first step. */
const positions: Partial<Record<ReturnStatus['status'], number>> = {
  approved: 1,
  ship_from_customer: 2,
  store_approved: 2,
  generated: 3,
  recheck: 3,
  waiting_finance: 3,
  refunded: 3,
};

const SIZE = 40;

/** The labels of four steps need this width in one row. Narrower screens show two steps per row. */
const ROOM_FOR_ALL = 380;

/** The four steps of a return request after it was sent. */
export default function ReturnStatusSteps({ status = 'new', criteriaId }: Props) {
  const current = entryOf(positions, status) ?? 0;
  const { width, fontScale } = useWindowDimensions();
  const share = width < ROOM_FOR_ALL * fontScale ? '50%' : '25%';
  const isRejected = status === 'rejected' && criteriaId !== 1;
  const colorOf = (isReached: boolean) => ({
    backgroundColor: isReached ? colors.domvelaBlue : AHEAD,
  });
  return (
    <View role="list" style={styles.row}>
      {steps.map(({ label, reachedPicture, aheadPicture }, index) => {
        const isEnd = isRejected && index === current;
        return (
          <View
            key={label}
            role="listitem"
            accessible
            {...asCurrent(index === current)}
            style={[styles.step, { width: share }]}
          >
            {index > 0 && <View style={[styles.line, styles.before, colorOf(index <= current)]} />}
            {index < steps.length - 1 && (
              <View style={[styles.line, styles.after, colorOf(index < current)]} />
            )}
            <View style={[styles.circle, colorOf(index <= current), isEnd && styles.rejected]}>
              {isEnd ? (
                <Icon name="close" color="white" />
              ) : (
                <Image
                  source={index <= current ? reachedPicture : aheadPicture}
                  style={styles.picture}
                />
              )}
            </View>
            <PrimaryTextMedium style={[styles.label, isEnd && styles.refusal]}>
              {isEnd ? 'Pengajuan ditolak' : label}
            </PrimaryTextMedium>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.md, paddingVertical: 20 },
  step: { alignItems: 'center', gap: space.sm },
  line: { position: 'absolute', top: SIZE / 2 - 1.5, width: '50%', height: 3 },
  before: { left: 0 },
  after: { right: 0 },
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
  },
  rejected: { backgroundColor: colors.error },
  picture: { width: SIZE - 4, height: SIZE - 4, borderRadius: SIZE / 2 },
  refusal: { color: colors.error },
  label: { paddingHorizontal: 2, fontSize: 11, lineHeight: 16, textAlign: 'center' },
});
