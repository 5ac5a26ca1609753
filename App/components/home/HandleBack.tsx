import { type ReactNode, useEffect } from 'react';
import { showToast } from '@/kit/toast/toasts';
import { GoBack, navigationRef } from '@/navigation/NavigationService';
import { backKey } from '@/platform/backKey';

const WINDOW_MS = 7000;

/**
 * Handles each press of the back key that no screen handles: goes back one screen, or closes the
 * app with the second press within 7 seconds. It has to wrap the navigation container, so that its
 * handler runs before the container's own.
 */
export default function HandleBack({ children }: { children: ReactNode }) {
  useEffect(() => {
    let isArmed = false;
    return backKey.onUnhandledPress(() => {
      const { index = 0, routes = [] } = navigationRef.getRootState() ?? {};
      if (index) {
        if (routes[index]?.name !== 'PaymentPage') GoBack();
        return true;
      }
      setTimeout(() => {
        isArmed = false;
      }, WINDOW_MS);
      if (isArmed) backKey.closeApp();
      else showToast('Tekan sekali lagi untuk keluar');
      isArmed = !isArmed;
      return true;
    });
  }, []);

  return children;
}
