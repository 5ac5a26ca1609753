import { useCallback, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Answer from '@/kit/page/Answer';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReceiptActions from '@/store/orderOffline';
import { colors, dimensions, fonts, space } from '@/theme';
import type { ReceiptLine } from '@/types/receipt';
import ReceiptLoading from './ReceiptLoading';

const LARGEST = 14;
/** The width of each letter as a part of the font size. */
const LETTER_WIDTH = 0.6;
/** No till prints more letters in a line. A longer one is a sentence, which wraps. */
const WIDEST = 64;

/** A font size at which the longest printed line fits on the screen. */
function sizeFor(lines: ReceiptLine[]) {
  const texts = lines.flatMap(({ CONTENT = '' }) => CONTENT.split('\n'));
  const lineLengths = texts.map(({ length }) => length).filter((length) => length <= WIDEST);
  const maxLength = Math.max(1, ...lineLengths);
  return Math.min(LARGEST, (dimensions.width - 2 * space.lg) / (maxLength * LETTER_WIDTH));
}

/** The receipt of a purchase in a store, as the till has printed it. */
export default function EReceiptPage({ navigation, route }: ScreenProps<'EReceiptPage'>) {
  const { receiptNo = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { digitalReceipt, successDigitalReceipt, errDigitalReceipt } = useAppSelector(
    ({ orderOffline }) => orderOffline,
  );

  const load = useCallback(
    () => dispatch(ReceiptActions.digitalReceiptRequest(receiptNo)),
    [dispatch, receiptNo],
  );
  useEffect(() => {
    load();
    return () => {
      dispatch(ReceiptActions.digitalReceiptInit());
    };
  }, [dispatch, load]);

  return (
    <Page scroll header={<HeaderComponent back navigation={navigation} />}>
      <Answer
        data={successDigitalReceipt ? (digitalReceipt ?? []) : null}
        error={errDigitalReceipt}
        onRetry={load}
        loading={<ReceiptLoading />}
      >
        {(lines) => (
          <View style={styles.receipt}>
            {lines.map(({ CONTENT }, index) => (
              <Text
                // biome-ignore lint/suspicious/noArrayIndexKey: lines repeat and never move
                key={index}
                // Screen readers would read a row of dashes one by one.
                aria-hidden={!/\w/.test(CONTENT ?? '')}
                allowFontScaling={false}
                style={[styles.line, { fontSize: sizeFor(lines) }]}
              >
                {CONTENT || ' '}
              </Text>
            ))}
          </View>
        )}
      </Answer>
    </Page>
  );
}

const styles = StyleSheet.create({
  receipt: { alignSelf: 'center', paddingHorizontal: space.sm, paddingVertical: space.xl },
  line: { paddingVertical: 2, fontFamily: fonts.monospace, color: colors.secondary },
});
