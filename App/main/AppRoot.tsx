import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import ReLoginModal from '@/components/account/ReLoginModal';
import Update from '@/components/gate/Update';
import HandleBack from '@/components/home/HandleBack';
import { loadSlides, type Slides } from '@/components/intro/loadSlides';
import MandatoryUpdate from '@/components/updates/MandatoryUpdate';
import AfterMount from '@/kit/loading/AfterMount';
import AboveScreens from '@/kit/modal/AboveScreens';
import Column from '@/kit/page/Column';
import SystemAlert from '@/kit/systemAlert/SystemAlert';
import Toasts from '@/kit/toast/Toasts';
import { restoreFormOfEndedApp } from '@/navigation/keptForm';
import { crashReports } from '@/platform/crashReports';
import { linkSource } from '@/platform/linkSource';
import NativeRoot from '@/platform/NativeRoot';
import { roomAtStart } from '@/platform/roomAtStart';
import { loadFonts } from '@/theme/loadFonts';
import AppNavigation from './AppNavigation';
import CrashBoundary from './crash/CrashBoundary';
import CrashFeedback from './crash/CrashFeedback';
import { store } from './runningStore';
import { followServices } from './services';

export default function AppRoot() {
  const [start, setStart] = useState<{ Slides: Slides | null; open?: InitialState }>();

  useEffect(() => {
    const pages = restoreFormOfEndedApp().catch(() => undefined);
    Promise.all([loadSlides(), pages, loadFonts().catch(() => {})]).then(([Slides, open]) =>
      setStart({ Slides, open }),
    );
  }, []);

  useEffect(followServices, []);

  if (!start) return null;
  const { Slides, open } = start;
  return (
    <NativeRoot>
      <SafeAreaProvider initialMetrics={roomAtStart}>
        <Column style={styles.sides}>
          <Provider store={store}>
            {/* The open page or form may have caused the crash, so neither is opened again. */}
            <CrashBoundary
              onCrash={() => {
                linkSource.forget();
                setStart({ Slides: null });
              }}
            >
              {Slides ? (
                <Slides action={() => setStart({ Slides: null })} />
              ) : (
                <AboveScreens
                  screens={
                    <>
                      <HandleBack>
                        <AppNavigation open={open} navigationInstrumentation={crashReports} />
                      </HandleBack>
                      {/* Among the screens, this notice waits until the cart's has closed. */}
                      <AfterMount>{() => <Update param="maintenance" />}</AfterMount>
                    </>
                  }
                >
                  <AfterMount>
                    {() => (
                      <>
                        <ReLoginModal />
                        <MandatoryUpdate />
                        <Update param="forceUpdate" />
                      </>
                    )}
                  </AfterMount>
                </AboveScreens>
              )}
            </CrashBoundary>
            {/* Shown above every screen. */}
            <AfterMount>
              {() => (
                <>
                  <CrashFeedback />
                  <SystemAlert />
                  <Toasts />
                </>
              )}
            </AfterMount>
          </Provider>
        </Column>
      </SafeAreaProvider>
    </NativeRoot>
  );
}

const styles = StyleSheet.create({ sides: { backgroundColor: '#DFE6EE' } });
