import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { measurement } from '@/shop/analytics';
import { colors, dimensions, PrimaryTextMedium, radii, SecondaryTextBold, space } from '@/theme';

interface Props {
  /** The keyword whose results the question is about. */
  search: string;
  /** Makes the question as wide as the screen, even inside a narrow cell of the list. */
  footer?: boolean;
  trueWhite?: boolean;
  /** Sets a minimum height, for the end of a list. */
  withHeight?: boolean;
  /** Shows only the thanks, not the question. */
  done?: boolean;
  /** Runs once the shopper has read the thanks. */
  onDone: () => void;
}

const THANKS_MS = 1500;

/** Asks whether a search found what the shopper wanted. */
export default function PopUpFeedBack({
  search,
  footer,
  trueWhite,
  withHeight,
  done,
  onDone,
}: Props) {
  const [hasAnswered, setHasAnswered] = useState(false);

  const answer = (helpful: boolean) => {
    measurement.logEvent('search_feedback', { search_term: search, helpful });
    setHasAnswered(true);
    // Runs even if the list has removed the question by then.
    setTimeout(onDone, THANKS_MS);
  };

  return (
    <View
      style={[
        styles.place,
        footer && { width: dimensions.width },
        trueWhite && styles.white,
        withHeight && styles.high,
      ]}
    >
      {done || hasAnswered ? (
        <PrimaryTextMedium role="status" style={styles.text}>
          Terima kasih atas masukan Anda!
        </PrimaryTextMedium>
      ) : (
        <>
          <SecondaryTextBold style={styles.text}>
            Apakah hasil pencarian “{search}” sesuai?
          </SecondaryTextBold>
          <View style={styles.answers}>
            <Button small kind="outlined" icon="thumb-up" title="Ya" onPress={() => answer(true)} />
            <Button
              small
              kind="outlined"
              icon="thumb-down"
              title="Tidak"
              onPress={() => answer(false)}
            />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.md,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: colors.lightBlue,
  },
  white: { backgroundColor: 'white' },
  high: { minHeight: 140 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  answers: { flexDirection: 'row', gap: space.md },
});
