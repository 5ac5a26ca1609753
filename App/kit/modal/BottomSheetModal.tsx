import { type ReactNode, useRef, useState } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, dimensions, shadow, space } from '@/theme';
import IconButton from '../controls/IconButton';
import { moveTo } from '../motion/moveTo';
import Overlay from './Overlay';

interface Props {
  modalVisible: boolean;
  /** The shopper wants to close it; without this it stays open. */
  onDismiss?: () => void;
  /** What a screen reader calls it. */
  label: string;
  /** As high as its content, which scrolls from `contentMaxHeight` on. */
  adaptableHeight?: boolean;
  /** The height of the whole sheet with its close button, unless `adaptableHeight` is set. */
  modalHeight?: number;
  contentMaxHeight?: number;
  backdropOpacity?: number;
  /** Stays below what scrolls. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** How far down the handle is drawn before the sheet closes. */
const FAR = 60;

/** A sheet that its owner opens and closes; its handle can be drawn down. */
export default function BottomSheetModal({
  modalVisible,
  onDismiss,
  label,
  adaptableHeight,
  modalHeight = dimensions.height / 2,
  contentMaxHeight = dimensions.height * 0.7,
  backdropOpacity = 0.7,
  footer,
  children,
}: Props) {
  const insets = useSafeAreaInsets();
  const [drawn] = useState(() => new Animated.Value(0));
  const heldAt = useRef(0);

  const release = (by: number) => {
    if (by > FAR && onDismiss) onDismiss();
    else moveTo(drawn, 0, 150);
  };

  return (
    <Overlay
      role="dialog"
      label={label}
      open={modalVisible}
      arrival={250}
      departure={200}
      onRequestClose={() => onDismiss?.()}
      onClosed={() => drawn.setValue(0)}
    >
      {(progress) => (
        <View style={styles.screen}>
          {modalVisible && (
            <Animated.View
              style={[
                StyleSheet.absoluteFill,
                styles.dim,
                { opacity: Animated.multiply(progress, backdropOpacity) },
              ]}
            >
              <Pressable
                aria-hidden
                tabIndex={-1}
                onPress={onDismiss}
                style={StyleSheet.absoluteFill}
              />
            </Animated.View>
          )}
          <Animated.View
            style={[
              styles.sheet,
              !adaptableHeight && { height: modalHeight },
              {
                transform: [
                  {
                    translateY: Animated.add(
                      drawn,
                      progress.interpolate({
                        inputRange: [0, 1],
                        outputRange: [dimensions.height, 0],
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
              style={[
                styles.panel,
                !adaptableHeight && styles.filling,
                { paddingBottom: insets.bottom },
              ]}
            >
              <View
                testID="sheet-handle"
                onStartShouldSetResponder={() => true}
                onResponderTerminationRequest={() => false}
                onResponderGrant={({ nativeEvent }) => {
                  heldAt.current = nativeEvent.pageY;
                }}
                onResponderMove={({ nativeEvent }) =>
                  drawn.setValue(Math.max(0, nativeEvent.pageY - heldAt.current))
                }
                onResponderRelease={({ nativeEvent }) =>
                  release(nativeEvent.pageY - heldAt.current)
                }
                style={styles.grip}
              >
                <View style={styles.bar} />
                <View style={styles.bar} />
              </View>
              <ScrollView
                style={adaptableHeight ? { maxHeight: contentMaxHeight } : styles.filling}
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
  sheet: { pointerEvents: 'box-none' },
  close: {
    alignSelf: 'flex-end',
    margin: 10,
    padding: 5,
    borderRadius: 17,
    backgroundColor: 'white',
  },
  panel: {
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
