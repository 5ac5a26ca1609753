import type { ReactNode, Ref } from 'react';
import {
  Keyboard,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shadow, space } from '@/theme';
import AboveKeyboard from './AboveKeyboard';
import Snackbar, { type SnackbarRef } from './Snackbar';
import { useTabBarPlace } from './useTabBarPlace';

interface Props {
  /** Mostly a `HeaderComponent`. */
  header?: ReactNode;
  children?: ReactNode;
  /** Stays below the body and above the keyboard, such as the main button. */
  footer?: ReactNode;
  /** The page's message bar; it slides in above the footer and the keyboard. */
  snackbar?: Ref<SnackbarRef>;
  /** Messages are a card with an "OK" button. */
  hasMessageCard?: boolean;
  /** The body scrolls; leave it out when the body is a list. */
  scroll?: boolean;
  /** The body is a `WebPage`. It ends above the phone's own bar, which would cover its buttons. */
  isWebPage?: boolean;
  /** Dragging a scrolling body hides the phone's keyboard. */
  dragHidesKeyboard?: boolean;
  /** Names what the scrolling body shows. With another name, the body begins at its top again. */
  part?: string;
  /** Pulling a scrolling body down loads it again. */
  refreshControl?: ScrollViewProps['refreshControl'];
  /** The page is a tab: its end stays clear of the floating tab bar. */
  aboveTabBar?: boolean;
  /** The help button floats in the lower right corner. Messages and the body's end stay above. */
  hasHelpButton?: boolean;
  /** The body's style: its padding, its background. */
  style?: StyleProp<ViewStyle>;
}

/** The frame of a screen. */
export default function Page({
  header,
  children,
  footer,
  snackbar,
  hasMessageCard,
  scroll,
  isWebPage,
  dragHidesKeyboard,
  part,
  refreshControl,
  aboveTabBar,
  hasHelpButton,
  style,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const tabBar = useTabBarPlace();
  const end = { paddingBottom: aboveTabBar ? tabBar.covered : bottom };
  const coveredHeight = (aboveTabBar ? tabBar.covered : bottom + 18) + (hasHelpButton ? 68 : 0);
  const isMessagePill = aboveTabBar || hasHelpButton;
  const aboveEnd = bottom + space.sm;
  const messageAboveEnd = hasMessageCard ? { bottom: aboveEnd } : { paddingBottom: aboveEnd };
  return (
    <View style={styles.page}>
      {header}
      <AboveKeyboard
        end={footer || isWebPage ? end.paddingBottom : 0}
        isWebPage={isWebPage}
        style={styles.rest}
      >
        <View style={styles.body}>
          {scroll ? (
            <ScrollView
              key={part}
              keyboardShouldPersistTaps="handled"
              // With `keyboardDismissMode` browsers leave the field whenever they scroll to it.
              onScrollBeginDrag={dragHidesKeyboard ? Keyboard.dismiss : undefined}
              refreshControl={refreshControl}
              contentContainerStyle={[styles.content, style]}
            >
              {children}
              {!footer && <View style={hasHelpButton ? { height: coveredHeight } : end} />}
            </ScrollView>
          ) : (
            <View style={[styles.rest, isWebPage && end, style]}>{children}</View>
          )}
          <Snackbar
            ref={snackbar}
            float={hasMessageCard}
            isHomePage={isMessagePill}
            style={
              // The pill slides up from there by its height, 40.
              isMessagePill
                ? { top: 'auto', bottom: coveredHeight - 40 }
                : !footer && messageAboveEnd
            }
          />
        </View>
        {footer && (
          <View style={[styles.footer, shadow, end]}>
            <View style={styles.footerContent}>{footer}</View>
          </View>
        )}
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  body: { flex: 1, overflow: 'hidden' },
  rest: { flex: 1 },
  content: { flexGrow: 1 },
  footer: { backgroundColor: 'white' },
  footerContent: { padding: space.lg, gap: space.sm },
});
