import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { fromMiddle, type TouchSurfaceProps } from './touchSurfaceProps';

export default function TouchSurface({ size, onTouch, children }: TouchSurfaceProps) {
  const report = ({ nativeEvent }: GestureResponderEvent) =>
    onTouch(
      nativeEvent.touches.map(({ locationX, locationY }) => fromMiddle(locationX, locationY, size)),
    );
  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderStart={report}
      onResponderMove={report}
      onResponderEnd={report}
      onResponderTerminate={() => onTouch([])}
      style={StyleSheet.absoluteFill}
    >
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Touches are told from the corner of what they hit, so nothing but the surface may be hit.
  content: { flex: 1, pointerEvents: 'none' },
});
