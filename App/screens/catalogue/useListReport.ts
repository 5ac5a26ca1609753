import { useEffect, useEffectEvent, useRef } from 'react';
import type { TrackingOrigin } from '@/navigation/params';
import { reportListView } from './reportListView';

/** How long the list must be shown to count as seen, in milliseconds. */
const REPORT_DELAY = 100;

/** Reports once to analytics that a shopper sees the list, as soon as its name is known. */
export function useListReport(name: string | null, itmData: TrackingOrigin) {
  const isReported = useRef(false);
  const report = useEffectEvent((listName: string) => {
    if (isReported.current) return;
    isReported.current = true;
    reportListView(listName, itmData);
  });
  useEffect(() => {
    if (name === null) return;
    const timer = setTimeout(() => report(name), REPORT_DELAY);
    return () => clearTimeout(timer);
  }, [name]);
}
