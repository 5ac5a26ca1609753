import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { say, useIsScreenReaderEnabled } from '@/platform/screenReader';
import { space } from '@/theme';
import type { Position } from '@/types/region';

interface Props {
  place: Position;
  onMove: (place: Position) => void;
}

/** About twenty metres, in degrees. */
const STEP = 0.00018;

const directions = [
  ['Utara', 1, 0],
  ['Selatan', -1, 0],
  ['Barat', 0, -1],
  ['Timur', 0, 1],
] as const;

/** Buttons that move the pin, for shoppers whose screen reader can't drag the map. */
export default function PinSteps({ place, onMove }: Props) {
  const hasScreenReader = useIsScreenReaderEnabled();
  return (
    hasScreenReader && (
      <View style={styles.row}>
        {directions.map(([name, up, right]) => (
          <Button
            key={name}
            small
            kind="outlined"
            title={name}
            label={`Geser pin ke ${name.toLowerCase()}`}
            onPress={() => {
              say(`20 meter ke ${name.toLowerCase()}`);
              onMove({
                latitude: place.latitude + up * STEP,
                longitude: place.longitude + right * STEP,
              });
            }}
            style={styles.step}
          />
        ))}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.xs },
  step: { flex: 1, paddingHorizontal: space.xs },
});
