import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import Toast from './components/toast/Toast';
import AppNavigation from './navigation/AppNavigation';
import { crashReports } from './platform/crashReports';
import { store } from './store';
import { loadFonts } from './theme/loadFonts';

export default function AppRoot() {
  const [hasFonts, setHasFonts] = useState(false);

  useEffect(() => {
    loadFonts().finally(() => setHasFonts(true));
  }, []);

  if (!hasFonts) return null;
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <Provider store={store}>
          <AppNavigation navigationInstrumentation={crashReports} />
          <Toast />
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
