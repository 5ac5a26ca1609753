import { StyleSheet, View } from 'react-native';
import { colors, PrimaryText, space } from '@/theme';
import type { Progress } from './jobSteps';

const DOT = 15;
const OPEN = '#eee';

/** The steps from above to below; those that are done and the current one stand out. */
export default function JobSteps({ steps, current, isError }: Progress) {
  const done = isError ? colors.error : colors.domvelaBlue;
  return (
    <View role="list">
      {steps.map((step, index) => (
        <View
          key={step.label}
          role="listitem"
          aria-current={index === current ? 'step' : undefined}
          style={styles.step}
        >
          <View style={styles.track}>
            <View
              style={[
                styles.line,
                index > 0 && { backgroundColor: index <= current ? done : OPEN },
              ]}
            />
            <View style={[styles.dot, { backgroundColor: index <= current ? done : OPEN }]} />
            <View
              style={[
                styles.line,
                index < steps.length - 1 && { backgroundColor: index < current ? done : OPEN },
              ]}
            />
          </View>
          <View style={styles.texts}>
            {!!step.time && <PrimaryText style={styles.time}>{step.time}</PrimaryText>}
            <PrimaryText style={[styles.label, step.isError && styles.error]}>
              {step.label}
            </PrimaryText>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', minHeight: 56 },
  track: { alignItems: 'center', width: DOT },
  line: { flex: 1, width: 2 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  texts: { flex: 1, justifyContent: 'center', paddingLeft: space.lg, paddingVertical: space.xs },
  time: { fontSize: 11, fontStyle: 'italic' },
  label: { fontSize: 14 },
  error: { color: colors.error },
});
