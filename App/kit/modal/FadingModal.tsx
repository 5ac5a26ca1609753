import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Overlay from './Overlay';

interface Props {
  /** What a screen reader calls it. */
  label: string;
  open: boolean;
  /** Runs on the back key and Escape. Without it, they close nothing. */
  onRequestClose?: () => void;
  onClosed?: () => void;
  /** Opens and closes without an animation. */
  isStill?: boolean;
  /** Its background. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const stay = () => {};

/** An empty layer that fades in over the whole screen. */
export default function FadingModal({ onRequestClose = stay, style, children, ...overlay }: Props) {
  return (
    <Overlay role="dialog" onRequestClose={onRequestClose} {...overlay}>
      {(progress) => (
        <Animated.View style={[styles.screen, style, { opacity: progress }]}>
          {children}
        </Animated.View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
