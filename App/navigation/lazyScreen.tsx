import { type ComponentType, lazy, useEffect, useState } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import EmptyView from '@/components/kit/page/EmptyView';
import Page from '@/components/kit/page/Page';
import ScreenLoading from './ScreenLoading';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

interface LostProps<Props> {
  load: Load<Props>;
  /** What the screen itself gets. */
  props: Props;
}

/** Stands in for a screen whose code did not arrive, and asks for it again on every visit. */
function LostScreen<Props extends object>({ load, props }: LostProps<Props>) {
  const [Screen, setScreen] = useState<ComponentType<Props> | null>(null);
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    if (!isLoading) return;
    load()
      .then((found) => setScreen(() => found.default))
      .catch(() => setIsLoading(false));
  }, [isLoading, load]);

  if (Screen) return <Screen {...props} />;
  return (
    <Page header={<HeaderComponent back />}>
      {isLoading ? (
        <ScreenLoading />
      ) : (
        <EmptyView
          text="Halaman ini belum dapat dimuat. Periksa koneksi internet Anda."
          action={{ title: 'Coba Lagi', onPress: () => setIsLoading(true) }}
        />
      )}
    </Page>
  );
}

/** A screen whose code is loaded when it is first opened. */
export const lazyScreen = <Props extends object>(load: Load<Props>) =>
  lazy(() =>
    load().catch(() => ({
      default: (props: Props) => <LostScreen load={load} props={props} />,
    })),
  );
