import { Modal, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Column from '../page/Column';
import type { LayerProps } from './layerProps';

/** Lies over the whole screen and keeps everything below it out of reach. */
export default function Layer({ role, label, onRequestClose, children }: LayerProps) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onRequestClose}
    >
      <GestureHandlerRootView>
        <Column>
          <View
            role={role}
            // Only a `Pressable` knows `aria-modal`.
            accessibilityViewIsModal
            aria-label={label}
            onAccessibilityEscape={onRequestClose}
            style={styles.all}
          >
            {children}
          </View>
        </Column>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
