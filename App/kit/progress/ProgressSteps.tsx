import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { colors, PrimaryText, space } from '@/theme';
import { asCurrent } from '../controls/asCurrent';

export interface ProgressStep {
  label: string;
  /** When it happened, or is planned. */
  time?: string;
  picture?: ImageSourcePropType;
  isError?: boolean;
}

export interface Progress {
  steps: ProgressStep[];
  current: number;
  /** It ended in another way than planned. */
  isError?: boolean;
}

interface Props extends Progress {
  /** The colour of what is still ahead, where the background isn't white. */
  ahead?: string;
}

const DOT = 15;

/** Steps, one below the other. Those that are done and the current one have colours. */
export default function ProgressSteps({ steps, current, isError, ahead = '#eee' }: Props) {
  const doneColor = isError ? colors.error : colors.domvelaBlue;
  return (
    <View role="list">
      {steps.map((step, index) => (
        <View
          key={step.label}
          role="listitem"
          accessible
          {...asCurrent(index === current)}
          style={styles.step}
        >
          {step.picture && <Image source={step.picture} style={styles.picture} />}
          <View style={styles.track}>
            <View
              style={[
                styles.line,
                index > 0 && { backgroundColor: index <= current ? doneColor : ahead },
              ]}
            />
            <View style={[styles.dot, { backgroundColor: index <= current ? doneColor : ahead }]} />
            <View
              style={[
                styles.line,
                index < steps.length - 1 && {
                  backgroundColor: index < current ? doneColor : ahead,
                },
              ]}
            />
          </View>
          <View style={styles.texts}>
            {!!step.time && <PrimaryText style={styles.time}>{step.time}</PrimaryText>}
            <PrimaryText style={step.isError && styles.error}>{step.label}</PrimaryText>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', minHeight: 56 },
  picture: {
    alignSelf: 'center',
    width: 36,
    height: 36,
    marginRight: space.md,
    resizeMode: 'contain',
  },
  track: { alignItems: 'center', width: DOT },
  line: { flex: 1, width: 2 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  texts: { flex: 1, justifyContent: 'center', paddingLeft: space.lg, paddingVertical: space.xs },
  time: { fontSize: 11, fontStyle: 'italic' },
  error: { color: colors.error },
});
