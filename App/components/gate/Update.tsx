import { Suspense, useEffect, useState } from 'react';
import { lazyExtra } from '@/kit/loading/lazyExtra';
import { featureFlags } from '@/platform/featureFlags';
import { type GateKind, isGateClosed } from './gate';

const GateSheet = lazyExtra(() => import('./GateSheet'));

/**
 * Closes the app or the cart when the feature flags say so. AppRoot renders the gate of the whole
 * app: within a screen, the gate would disappear as soon as another screen covers that one.
 */
export default function Update({ param }: { param: GateKind }) {
  const [isShut, setIsShut] = useState(false);

  useEffect(() => {
    const check = () => {
      if (isGateClosed(param)) setIsShut(true);
    };
    check();
    return featureFlags.onChange(check);
  }, [param]);

  return <Suspense fallback={null}>{isShut && <GateSheet kind={param} />}</Suspense>;
}
