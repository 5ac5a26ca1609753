import { Suspense, useEffect, useState } from 'react';
import { lazyExtra } from '@/kit/loading/lazyExtra';
import { updates } from '@/platform/updates';

const UpdateProgressModal = lazyExtra(() => import('./UpdateProgressModal'));

/** Installs a mandatory update as soon as the app starts; AppRoot renders this component. */
export default function MandatoryUpdate() {
  const [isDue, setIsDue] = useState(false);

  useEffect(() => {
    updates.isMandatory().then(setIsDue);
  }, []);

  return (
    <Suspense fallback={null}>{isDue && <UpdateProgressModal isCodepushMandatory />}</Suspense>
  );
}
