import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import CrashBoundary from './CrashBoundary';
import SystemAlert from './components/systemAlert/SystemAlert';
import Toast from './components/toast/Toast';
import GestureRoot from './GestureRoot';
import AppNavigation from './navigation/AppNavigation';
import { crashReports } from './platform/crashReports';
import { followServices } from './services';
import { store } from './store';
import { loadFonts } from './theme/loadFonts';

export default function AppRoot() {
  const [hasFonts, setHasFonts] = useState(false);

  useEffect(() => {
    loadFonts().finally(() => setHasFonts(true));
  }, []);

  useEffect(followServices, []);

  if (!hasFonts) return null;
  return (
    <GestureRoot>
      <SafeAreaProvider>
        <Provider store={store}>
          <CrashBoundary>
            <AppNavigation navigationInstrumentation={crashReports} />
          </CrashBoundary>
          {/* What lies over every screen. */}
          <SystemAlert />
          <Toast />
        </Provider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}
