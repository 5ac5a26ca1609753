import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import HeaderBar from '@/components/header/HeaderBar';
import type { HeaderProps } from '@/components/header/headerProps';
import { useHasPainted } from '@/kit/loading/useHasPainted';
import EmptyView from '@/kit/page/EmptyView';
import { ScreenTitle } from '@/kit/page/ScreenTitle';
import { likelyScreens } from '@/navigation/likelyScreens';
import { newestVersion } from '@/platform/newestVersion';
import ScreenLoading from './ScreenLoading';

interface Options<Props> {
  /** Shown in the bar as soon as the shopper taps; the screen's own bar takes it from here. */
  title?: string | ((props: Props) => string | undefined);
  /**
   * What the bar has beside the title and the back button. False for a screen without a bar; a
   * component for a bar that depends on the store.
   */
  header?: HeaderProps | ComponentType | false;
  /** Most shoppers open this screen soon: its code is loaded ahead, while the home tab is idle. */
  isLikely?: boolean;
  /**
   * The screen itself is rendered at once, because a field in its bar opens the keyboard: browsers
   * allow that only during the tap. It has to delay what is below the bar by `useHasPainted`.
   */
  takesKeyboard?: boolean;
}

interface Code<Props> {
  load: () => Promise<ComponentType<Props>>;
  /** Set once the code is loaded. */
  Screen?: ComponentType<Props>;
}

interface LateProps<Props> {
  code: Code<Props>;
  takesKeyboard?: boolean;
  bar: ReactNode;
  /** What the screen itself gets. */
  props: Props;
}

const loadFailures = {
  onTheWay: {
    text: 'Halaman ini belum dapat dimuat. Periksa koneksi internet Anda.',
    buttonTitle: 'Coba Lagi',
  },
  replaced: {
    text: 'Domvela sudah diperbarui. Muat ulang untuk membuka halaman ini. Isian di halaman lain yang belum dikirim akan hilang.',
    buttonTitle: 'Muat Ulang',
  },
};

/**
 * Renders only the screen's bar first, so that a tap shows its effect at once. The screen follows
 * in the next render, which further taps can interrupt, or once its code is loaded. If loading
 * fails, the code is requested again when the shopper presses the button, and on every visit.
 */
function LateScreen<Props extends object>({ code, takesKeyboard, bar, props }: LateProps<Props>) {
  const [Screen, setScreen] = useState(() => code.Screen);
  const [failure, setFailure] = useState<keyof typeof loadFailures>();
  const hasPainted = useHasPainted();

  useEffect(() => {
    if (Screen || failure) return;
    code.load().then(
      (found) => setScreen(() => found),
      async () => setFailure((await newestVersion.isAnother()) ? 'replaced' : 'onTheWay'),
    );
  }, [code, Screen, failure]);

  if (Screen && (hasPainted || takesKeyboard)) return <Screen {...props} />;
  return (
    <View style={styles.page}>
      {bar}
      {failure ? (
        <EmptyView
          role="alert"
          text={loadFailures[failure].text}
          action={{
            title: loadFailures[failure].buttonTitle,
            onPress: failure === 'replaced' ? newestVersion.open : () => setFailure(undefined),
          }}
        />
      ) : (
        !Screen && <ScreenLoading />
      )}
    </View>
  );
}

/** A screen whose code is loaded when it is first opened. */
export function lazyScreen<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  { title, header: Header, isLikely, takesKeyboard }: Options<Props> = {},
) {
  const code: Code<Props> = {
    load: async () => {
      code.Screen ??= (await load()).default;
      return code.Screen;
    },
  };
  if (isLikely) likelyScreens.push(code.load);
  return (props: Props) => {
    const pageName = typeof title === 'function' ? title(props) : title;
    const bar =
      typeof Header === 'function' ? (
        <Header />
      ) : (
        Header !== false && <HeaderBar back pageName={pageName} {...Header} />
      );
    return (
      <ScreenTitle value={pageName}>
        <LateScreen code={code} takesKeyboard={takesKeyboard} bar={bar} props={props} />
      </ScreenTitle>
    );
  };
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
