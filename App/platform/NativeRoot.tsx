import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Screen, ScreenContainer } from 'react-native-screens';
import { deviceDetails } from './deviceDetails';
import { statusBar } from './statusBar';

/**
 * What the phone needs around the whole app: a layer for gestures, and on iPhones a native screen,
 * which says how the status bar looks.
 */
export default function NativeRoot({ children }: { children: ReactNode }) {
  const style = useSyncExternalStore(statusBar.onChange, statusBar.style);
  return (
    <GestureHandlerRootView style={styles.all}>
      {deviceDetails.system === 'ios' ? (
        <ScreenContainer style={styles.all}>
          <Screen activityState={2} statusBarStyle={style} style={StyleSheet.absoluteFill}>
            {children}
          </Screen>
        </ScreenContainer>
      ) : (
        children
      )}
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
