import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, SecondaryTextBold, space } from '@/theme';
import Icon from '../icon/Icon';
import AboveKeyboard from '../page/AboveKeyboard';
import Overlay from './Overlay';
import { useSheetHeight } from './useSheetHeight';

export interface EasyModalRef {
  /** Opens with true, closes with false, toggles without; the callback runs after a close. */
  setModal(open?: boolean, callback?: () => void): void;
}

interface Props {
  ref?: Ref<EasyModalRef>;
  /** Height in percent of the screen; 90 unless `fullSize` is set. */
  size?: number;
  fullSize?: boolean;
  /** Shows the row with the title and the close button. */
  close?: boolean;
  title?: string;
  /** What a screen reader calls a sheet without a title. */
  label?: string;
  /** A roomier close row. */
  withPadding?: boolean;
  /** The sheet cannot be closed. */
  noclose?: boolean;
  backgroundDisabled?: boolean;
  noCloseBackground?: boolean;
  /** Runs before the back key or a tap on the dimmed area closes the sheet. */
  closeMethod?: () => void;
  /** Runs when the close button is pressed. */
  onClosed?: () => void;
  /** It shows a `WebPage`. */
  isWebPage?: boolean;
  noSafeView?: boolean;
  noRadius?: boolean;
  children?: ReactNode;
}

/** A sheet that slides up from the bottom. */
export default function EasyModal({
  ref,
  size,
  fullSize,
  close,
  title,
  label = title,
  withPadding,
  noclose,
  backgroundDisabled,
  noCloseBackground,
  closeMethod,
  onClosed,
  isWebPage,
  noSafeView,
  noRadius,
  children,
}: Props) {
  const insets = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  const state = useRef({ isOpen: false, afterClose: undefined as (() => void) | undefined });

  const setModal: EasyModalRef['setModal'] = (open, callback) => {
    if ((noclose && open !== true) || open === state.current.isOpen) return;
    const willOpen = open ?? !state.current.isOpen;
    state.current = { isOpen: willOpen, afterClose: willOpen ? undefined : callback };
    setIsOpen(willOpen);
  };
  useImperativeHandle(ref, () => ({ setModal }));

  const leave = () => {
    closeMethod?.();
    setModal(false);
  };

  const isBackdropDisabled = backgroundDisabled || noclose || noCloseBackground;
  const topInset = noSafeView ? 0 : insets.top;
  const bottomInset = noSafeView ? 0 : insets.bottom;
  const height = useSheetHeight(size || (fullSize ? 100 : 90), topInset);

  return (
    <Overlay
      role="dialog"
      label={label}
      open={isOpen}
      onRequestClose={leave}
      onClosed={() => {
        const { afterClose } = state.current;
        state.current.afterClose = undefined;
        afterClose?.();
      }}
    >
      {(progress) => (
        <AboveKeyboard
          end={bottomInset}
          isWebPage={isWebPage}
          style={[styles.screen, { paddingTop: topInset }]}
        >
          <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity: progress }]}>
            <Pressable
              role="button"
              aria-label="Tutup"
              accessible={!close && !isBackdropDisabled}
              aria-hidden={close || isBackdropDisabled}
              tabIndex={-1}
              disabled={isBackdropDisabled}
              onPress={leave}
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
          <Animated.View
            style={[
              styles.sheet,
              noRadius && styles.square,
              { height, paddingBottom: bottomInset },
              {
                transform: [
                  {
                    translateY: progress.interpolate({
                      inputRange: [0, 1],
                      outputRange: [height, 0],
                    }),
                  },
                ],
              },
            ]}
          >
            {close && (
              <View style={[styles.head, withPadding && styles.roomyHead]}>
                <View style={styles.side} />
                <SecondaryTextBold
                  role={title ? 'heading' : undefined}
                  accessible={title ? undefined : false}
                  style={[styles.title, { fontSize: withPadding ? 16 : 20 }]}
                >
                  {title}
                </SecondaryTextBold>
                <Pressable
                  role="button"
                  aria-label="Tutup"
                  hitSlop={16}
                  onPress={() => {
                    setModal(false);
                    onClosed?.();
                  }}
                >
                  {withPadding ? (
                    <View style={styles.circle}>
                      <Icon name="close" size={15} color={colors.secondary} />
                    </View>
                  ) : (
                    <Icon name="close" />
                  )}
                </Pressable>
              </View>
            )}
            {children}
          </Animated.View>
        </AboveKeyboard>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  sheet: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
  },
  square: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm, padding: space.md },
  roomyHead: { padding: space.lg },
  title: { flex: 1, textAlign: 'center' },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E6E9F0',
  },
  /** As wide as the button, so that the title stands in the middle. */
  side: { width: 24 },
});
