import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import HeaderBar from '@/components/header/HeaderBar';
import type { HeaderProps } from '@/components/header/headerProps';
import { useIsPainted } from '@/kit/loading/useIsPainted';
import EmptyView from '@/kit/page/EmptyView';
import { ScreenTitle } from '@/kit/page/ScreenTitle';
import { likelyScreens } from '@/navigation/likelyScreens';
import { newestVersion } from '@/platform/newestVersion';
import ScreenLoading from './ScreenLoading';

interface Options<Props> {
  /** Stands in the bar from the tap on: the screen's own one takes it from here. */
  title?: string | ((props: Props) => string | undefined);
  /**
   * What the bar has beside the title and the back button; false for a screen without one, and a
   * component where the bar depends on more.
   */
  header?: HeaderProps | ComponentType | false;
  /** Most shoppers open it soon: its code comes ahead, while the home tab is at rest. */
  isLikely?: boolean;
  /**
   * The screen's own bar answers the tap, because it has a field that takes the keyboard: browsers
   * allow that during the tap alone. What lies below has to wait for `useIsPainted` by itself.
   */
  takesKeyboard?: boolean;
}

interface Code<Props> {
  load: () => Promise<ComponentType<Props>>;
  /** Once it is there. */
  Screen?: ComponentType<Props>;
}

interface LateProps<Props> {
  code: Code<Props>;
  takesKeyboard?: boolean;
  bar: ReactNode;
  /** What the screen itself gets. */
  props: Props;
}

const losses = {
  onTheWay: {
    text: 'Halaman ini belum dapat dimuat. Periksa koneksi internet Anda.',
    wayOn: 'Coba Lagi',
  },
  replaced: {
    text: 'Domvela sudah diperbarui. Muat ulang untuk membuka halaman ini. Isian di halaman lain yang belum dikirim akan hilang.',
    wayOn: 'Muat Ulang',
  },
};

/**
 * Answers a tap with the screen's bar. The screen follows with the next drawing, which gives way to
 * further taps, or once its code is there. Code that got lost is asked for again by the shopper and
 * on every visit.
 */
function LateScreen<Props extends object>({ code, takesKeyboard, bar, props }: LateProps<Props>) {
  const [Screen, setScreen] = useState(() => code.Screen);
  const [loss, setLoss] = useState<keyof typeof losses>();
  const isAnswered = useIsPainted();

  useEffect(() => {
    if (Screen || loss) return;
    code.load().then(
      (found) => setScreen(() => found),
      async () => setLoss((await newestVersion.isAnother()) ? 'replaced' : 'onTheWay'),
    );
  }, [code, Screen, loss]);

  if (Screen && (isAnswered || takesKeyboard)) return <Screen {...props} />;
  return (
    <View style={styles.page}>
      {bar}
      {loss ? (
        <EmptyView
          role="alert"
          text={losses[loss].text}
          action={{
            title: losses[loss].wayOn,
            onPress: loss === 'replaced' ? newestVersion.open : () => setLoss(undefined),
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
