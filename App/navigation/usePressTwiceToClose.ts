import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { showToast } from '@/components/toast/toasts';
import { backKey } from '@/platform/backKey';

const WINDOW = 7000;

/** While the tabs are on top, the back key closes the app on its second press within 7 seconds. */
export function usePressTwiceToClose() {
  const onTop = useIsFocused();
  const armed = useRef(false);

  useEffect(() => {
    if (!onTop) return;
    return backKey.onPress(() => {
      setTimeout(() => {
        armed.current = false;
      }, WINDOW);
      if (armed.current) backKey.closeApp();
      else showToast('Tekan sekali lagi untuk keluar');
      armed.current = true;
      return true;
    });
  }, [onTop]);
}
