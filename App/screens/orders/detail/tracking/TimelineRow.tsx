import { Image, StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, PrimaryText, SecondaryText, SecondaryTextMedium, space } from '@/theme';
import type { TimelineEntry } from './timeline';

const MARK = 26;

const logo = require('@/assets/images/domvela/domvela-logo.webp');

/** One entry of the history: its source, its date and its text. */
export default function TimelineRow({ entry }: { entry: TimelineEntry }) {
  const { carrier, date, text, isLatest } = entry;
  return (
    <View style={styles.row}>
      <View style={styles.teller}>
        {carrier ? (
          <SecondaryTextMedium style={styles.carrier}>{carrier}</SecondaryTextMedium>
        ) : (
          <Image source={logo} accessible aria-label="Domvela" style={styles.logo} />
        )}
      </View>
      <View style={styles.event}>
        <View style={[styles.mark, isLatest && styles.latest]}>
          <Icon name="check" size={16} color="white" />
        </View>
        {!!date && <PrimaryText style={styles.date}>{date}</PrimaryText>}
        <SecondaryText style={styles.text}>{text}</SecondaryText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  teller: {
    width: '25%',
    alignItems: 'center',
    paddingTop: space.md,
    paddingRight: MARK / 2 + space.xs,
    paddingLeft: space.sm,
  },
  carrier: { fontSize: 12, textAlign: 'center' },
  logo: { width: '100%', maxWidth: 62, height: 16, resizeMode: 'contain' },
  event: {
    flex: 1,
    gap: space.xs,
    minHeight: 64,
    paddingLeft: space.xl,
    paddingVertical: space.md,
    borderLeftWidth: 3,
    borderLeftColor: colors.lightGrey,
  },
  mark: {
    position: 'absolute',
    top: 10,
    left: -MARK / 2 - 1.5,
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  latest: { backgroundColor: '#228B22' },
  date: { fontSize: 12 },
  text: { fontSize: 14, lineHeight: 20 },
});
