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
  // A touch is measured from the element that it hits, so it must hit the surface itself.
  content: { flex: 1, pointerEvents: 'none' },
});
