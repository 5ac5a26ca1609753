import { Modal, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { deviceDetails } from '@/platform/deviceDetails';
import Column from '../page/Column';
import type { LayerProps } from './layerProps';
import Suspended from './Suspended';

/**
 * Lies over the whole screen and keeps everything below it out of reach. Android shows a modal as
 * long as it is mounted, so a covered one is unmounted there, and loses its state.
 */
export default function Layer({ role, label, isCovered, onRequestClose, children }: LayerProps) {
  if (isCovered && deviceDetails.system === 'android') return null;
  return (
    <Suspended isSuspended={isCovered}>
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
    </Suspended>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
