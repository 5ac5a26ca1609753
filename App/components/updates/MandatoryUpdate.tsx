import { Suspense, useEffect, useState } from 'react';
import { lazyExtra } from '@/kit/loading/lazyExtra';
import { updates } from '@/platform/updates';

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
