import { useEffect, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { deviceDetails } from '@/platform/deviceDetails';
import Column from '../page/Column';
import { createPageMemory, PageRest } from '../page/pageMemory';
import type { LayerProps } from './layerProps';
import Suspended from './Suspended';

/**
 * Lies over the whole screen and keeps everything below it out of reach. Android shows a modal as long as
 * anything is left of it: once it was covered there, its parts know what they have kept with `useKept`.
 */
export default function Layer({ role, label, isCovered, onRequestClose, children }: LayerProps) {
  const [memory] = useState(createPageMemory);
  const isGone = isCovered && deviceDetails.system === 'android';
  useEffect(() => memory.setBack(isGone), [memory, isGone]);
  if (isGone) return null;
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
              <PageRest value={{ memory, isResting: false }}>{children}</PageRest>
            </View>
          </Column>
        </GestureHandlerRootView>
      </Modal>
    </Suspended>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
