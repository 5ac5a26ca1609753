import { type ReactNode, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, shadow, space } from '@/theme';
import IconButton from '../controls/IconButton';
import { moveTo } from '../motion/moveTo';
import { useAppDimensions } from '../page/useAppDimensions';
import Overlay from './Overlay';
import TapOutside from './TapOutside';
import { useSheetHeight } from './useSheetHeight';

interface Props {
  modalVisible: boolean;
  /** Runs when the shopper wants to close the sheet. Without it the sheet stays open. */
  onDismiss?: () => void;
  /** What a screen reader calls it. */
  label: string;
  /** As high as its content, which scrolls from `contentContainerMaxHeight` on. */
  adaptableHeight?: boolean;
  /**
   * The height of the whole sheet with its close button; half the screen by default. Ignored with
   * `adaptableHeight`.
   */
  modalHeight?: number;
  contentContainerMaxHeight?: number;
  backdropOpacity?: number;
  /** Stays below what scrolls. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** How far down the handle is dragged before the sheet closes. */
const FAR = 60;

/** A finger that moves less than this means to tap. */
const SLOP = 8;

/**
 * A sheet that its owner opens and closes. It can be dragged down: by its handle, and anywhere when
 * there is nothing to scroll.
 */
export default function BottomSheetModal({
  modalVisible,
  onDismiss,
  label,
  adaptableHeight,
  modalHeight,
  contentContainerMaxHeight,
  backdropOpacity = 0.7,
  footer,
  children,
}: Props) {
  const insets = useSafeAreaInsets();
  const { height } = useAppDimensions();
  const halfHeight = useSheetHeight(50);
  const [dragDistance] = useState(() => new Animated.Value(0));
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const hasAllInSight = visibleHeight > 0 && contentHeight <= visibleHeight + 1;
  const dragStart = useRef(0);

  const distanceOf = ({ nativeEvent }: GestureResponderEvent) =>
    nativeEvent.pageY - dragStart.current;
  const setDragStart = ({ nativeEvent }: GestureResponderEvent) => {
    dragStart.current = nativeEvent.pageY;
  };
  const dragHandlers = {
    onResponderTerminationRequest: () => false,
    onResponderGrant: setDragStart,
    onResponderMove: (event: GestureResponderEvent) =>
      dragDistance.setValue(Math.max(0, distanceOf(event))),
    onResponderRelease: (event: GestureResponderEvent) => {
      if (distanceOf(event) > FAR && onDismiss) onDismiss();
      else moveTo(dragDistance, 0, 150);
    },
  };

  return (
    <Overlay
      role="dialog"
      label={label}
      open={modalVisible}
      onRequestClose={() => onDismiss?.()}
      onClosed={() => dragDistance.setValue(0)}
    >
      {(progress) => (
        <View style={[styles.screen, { paddingTop: insets.top }]}>
          {modalVisible && (
            <Animated.View
              style={[
                StyleSheet.absoluteFill,
                styles.dim,
                { opacity: Animated.multiply(progress, backdropOpacity) },
              ]}
            >
              <TapOutside onPress={onDismiss} />
            </Animated.View>
          )}
          <Animated.View
            style={[
              styles.sheet,
              !adaptableHeight && { height: modalHeight ?? halfHeight },
              {
                transform: [
                  {
                    translateY: Animated.add(
                      dragDistance,
                      progress.interpolate({
                        inputRange: [0, 1],
                        outputRange: [height, 0],
                      }),
                    ),
                  },
                ],
              },
            ]}
          >
            <IconButton
              icon="close"
              label="Tutup"
              size={24}
              color={colors.black}
              hitSlop={8}
              onPress={onDismiss}
              style={[styles.close, shadow]}
            />
            <View
              {...dragHandlers}
              onStartShouldSetResponderCapture={(event) => {
                setDragStart(event);
                return false;
              }}
              onStartShouldSetResponder={() => hasAllInSight}
              // Takes over a drag that begins on a button.
              onMoveShouldSetResponder={(event) => hasAllInSight && distanceOf(event) > SLOP}
              style={[
                styles.panel,
                !adaptableHeight && styles.filling,
                { paddingBottom: insets.bottom },
              ]}
            >
              <View
                {...dragHandlers}
                testID="sheet-handle"
                onStartShouldSetResponder={() => true}
                style={styles.grip}
              >
                <View style={styles.bar} />
                <View style={styles.bar} />
              </View>
              <ScrollView
                scrollEnabled={!hasAllInSight}
                onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
                onContentSizeChange={(_, height) => setContentHeight(height)}
                style={
                  adaptableHeight
                    ? { maxHeight: contentContainerMaxHeight ?? height * 0.7 }
                    : styles.filling
                }
                contentContainerStyle={styles.content}
              >
                {children}
              </ScrollView>
              {footer}
            </View>
          </Animated.View>
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  dim: { backgroundColor: 'black' },
  sheet: { flexShrink: 1, pointerEvents: 'box-none' },
  close: {
    alignSelf: 'flex-end',
    margin: 10,
    padding: 5,
    borderRadius: 17,
    backgroundColor: 'white',
  },
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
  },
  filling: { flex: 1 },
  grip: { alignItems: 'center', gap: 4, paddingVertical: space.md },
  bar: { width: 24, height: 3, borderRadius: 1.5, backgroundColor: '#C6C7CB' },
  content: { paddingHorizontal: space.lg, paddingVertical: 20 },
});
