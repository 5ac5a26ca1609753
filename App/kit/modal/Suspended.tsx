import { type ReactNode, Suspense, use, useState } from 'react';

interface Props {
  isSuspended: boolean;
  children: ReactNode;
}

function Content({ until, children }: { until: Promise<never> | null; children: ReactNode }) {
  if (until) use(until);
  return children;
}

/** Hides its children, which keep their state: React thinks that they are still loading. */
export default function Suspended({ isSuspended, children }: Props) {
  const [endlessPromise] = useState(() => new Promise<never>(() => {}));
  return (
    <Suspense fallback={null}>
      <Content until={isSuspended ? endlessPromise : null}>{children}</Content>
    </Suspense>
  );
}
