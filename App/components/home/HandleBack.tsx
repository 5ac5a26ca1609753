import { type ReactNode, useEffect } from 'react';
import { showToast } from '@/kit/toast/toasts';
import { GoBack, navigationRef } from '@/navigation/NavigationService';
import { backKey } from '@/platform/backKey';

const WINDOW = 7000;

/**
 * Takes each press of the back key that no screen takes itself: one screen back, or out of the app
 * with the second press within 7 seconds. It stands around the navigation container, whose own
 * answer to the key comes after this one.
 */
export default function HandleBack({ children }: { children: ReactNode }) {
  useEffect(() => {
    let isArmed = false;
    return backKey.otherwise(() => {
      const { index = 0, routes = [] } = navigationRef.getRootState() ?? {};
      if (index) {
        if (routes[index]?.name !== 'PaymentPage') GoBack();
        return true;
      }
      setTimeout(() => {
        isArmed = false;
      }, WINDOW);
      if (isArmed) backKey.closeApp();
      else showToast('Tekan sekali lagi untuk keluar');
      isArmed = !isArmed;
      return true;
    });
  }, []);

  return children;
}
