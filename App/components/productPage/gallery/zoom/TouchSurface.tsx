import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { fromMiddle, type TouchSurfaceProps } from './touchSurfaceProps';

export default function TouchSurface({ size, onTouch, children }: TouchSurfaceProps) {
  /**
   * The place of the surface's corner in the window. Once a finger moves, Android measures
   * `locationX` and `locationY` from whatever lies under it, such as a button over the picture.
   */
  const corner = useRef({ x: 0, y: 0 });
  const report = ({ nativeEvent }: GestureResponderEvent) =>
    onTouch(
      nativeEvent.touches.map(({ pageX, pageY }) =>
        fromMiddle(pageX - corner.current.x, pageY - corner.current.y, size),
      ),
    );
  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent: { pageX, pageY, locationX, locationY } }) => {
        corner.current = { x: pageX - locationX, y: pageY - locationY };
      }}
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
  // The first touch is measured from the element that it hits, so it must hit the surface itself.
  content: { flex: 1, pointerEvents: 'none' },
});
