import { type ReactNode, Suspense, use, useState } from 'react';

interface Props {
  isSuspended: boolean;
  children: ReactNode;
}

function Content({ until, children }: { until: Promise<never> | null; children: ReactNode }) {
  if (until) use(until);
  return children;
}

/** What is suspended leaves the screen and keeps all that it knows: React takes it for loading. */
export default function Suspended({ isSuspended, children }: Props) {
  const [never] = useState(() => new Promise<never>(() => {}));
  return (
    <Suspense fallback={null}>
      <Content until={isSuspended ? never : null}>{children}</Content>
    </Suspense>
  );
}
