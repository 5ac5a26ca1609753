import { StyleSheet, View } from 'react-native';
import { clockDigits } from '@/basics/clock';
import { PrimaryTextBold, radii, space } from '@/theme';

interface Props {
  seconds: number;
  size?: number;
  background?: string;
  color?: string;
}

const units = ['hours', 'minutes', 'seconds'];

export default function ClockDigits({ seconds, size = 18, background, color }: Props) {
  const digits = clockDigits(seconds);
  const [hours, minutes, secondsPart] = digits.map(Number);
  const timeLeft = `${hours} jam ${minutes} menit ${secondsPart} detik`;
  return (
    <View role="timer" accessible aria-label={`Sisa waktu ${timeLeft}`} style={styles.row}>
      {digits.map((part, index) => (
        <PrimaryTextBold
          key={units[index]}
          allowFontScaling={false}
          style={[
            styles.part,
            { fontSize: size, color: color || '#fff', backgroundColor: background || '#555761' },
          ]}
        >
          {part}
        </PrimaryTextBold>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.xs },
  part: {
    minWidth: 32,
    padding: space.xs,
    borderRadius: radii.sm,
    overflow: 'hidden',
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
});
