import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, PrimaryTextBold, space } from '@/theme';

const STEPS = [1, 2, 3, 4, 5];
const AHEAD = '#BFBFBF';

const colorOf = (isReached: boolean) => ({
  backgroundColor: isReached ? colors.domvelaBlue : AHEAD,
});

/** The five steps of a return request. `current` counts from 0. */
export default function StepNumbers({ current }: { current: number }) {
  return (
    <View
      role="img"
      accessible
      aria-label={`Langkah ${Math.min(current + 1, STEPS.length)} dari ${STEPS.length}`}
      style={styles.row}
    >
      {STEPS.map((step, index) => (
        <Fragment key={step}>
          {index > 0 && <View style={[styles.line, colorOf(index <= current)]} />}
          <View style={[styles.circle, colorOf(index <= current)]}>
            <PrimaryTextBold style={styles.number}>{step}</PrimaryTextBold>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.sm },
  line: { flex: 1, height: 3 },
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
  number: { fontSize: 18, color: 'white' },
});
