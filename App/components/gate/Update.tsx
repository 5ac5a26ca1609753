import { Suspense, useEffect, useState } from 'react';
import { featureFlags } from '@/platform/featureFlags';
import { lazyExtra } from '../kit/loading/lazyExtra';
import { type GateKind, isDue } from './gate';

const GateSheet = lazyExtra(() => import('./GateSheet'));

/**
 * Stands before the app, or before the cart, once the flags say so. Nothing takes it away: that of
 * the app is held by AppRoot, because a modal of a screen goes when another screen covers it.
 */
export default function Update({ param }: { param: GateKind }) {
  const [isShut, setIsShut] = useState(false);

  useEffect(() => {
    const check = () => {
      if (isDue(param)) setIsShut(true);
    };
    check();
    return featureFlags.onChange(check);
  }, [param]);

  return <Suspense fallback={null}>{isShut && <GateSheet kind={param} />}</Suspense>;
}
