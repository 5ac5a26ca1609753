import { Suspense, useEffect, useState } from 'react';
import { updates } from '@/platform/updates';
import { lazyExtra } from '../kit/loading/lazyExtra';

const UpdateProgressModal = lazyExtra(() => import('./UpdateProgressModal'));

/** Installs an update that the app can't go on without as soon as it starts; AppRoot holds it. */
export default function MandatoryUpdate() {
  const [isDue, setIsDue] = useState(false);

  useEffect(() => {
    updates.isMandatory().then(setIsDue);
  }, []);

  return (
    <Suspense fallback={null}>{isDue && <UpdateProgressModal isCodepushMandatory />}</Suspense>
  );
}
