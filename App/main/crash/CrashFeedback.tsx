import { Suspense, useEffect, useState } from 'react';
import { lazyExtra } from '@/kit/loading/lazyExtra';
import { type Crash, crashReports } from '@/platform/crashReports';

const CrashFeedbackModal = lazyExtra(() => import('./CrashFeedbackModal'));

/** Asks the shopper about a crash, also about one that ended the app. Only AppRoot renders it. */
export default function CrashFeedback() {
  const [crash, setCrash] = useState<Crash>();

  useEffect(() => crashReports.onCrash(setCrash), []);

  return (
    <Suspense fallback={null}>
      {crash && (
        <CrashFeedbackModal key={crash.event_id} isAppCrash sentryCrashInfo={{ hint: crash }} />
      )}
    </Suspense>
  );
}
