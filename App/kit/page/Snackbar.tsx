import { type Ref, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SESSION_EXPIRED } from '@/http/expiredSession';
import { asGroup, isScreenReaderEnabled, recommendedTimeout, say } from '@/platform/screenReader';
import { colors, fonts, PrimaryText, PrimaryTextBold, radii, shadow, space } from '@/theme';
import { Normalize } from '@/theme/Normalize';
import Icon from '../icon/Icon';
import { moveTo } from '../motion/moveTo';
import { EnclosingDialogContext, topmostDialog } from '../toast/dialogStack';
import { showToast } from '../toast/toasts';

export type SnackbarType = 'error' | 'warning' | 'success';

type Callback = () => void;
type Arguments = (SnackbarType | number | Callback | null | undefined)[];

export interface SnackbarRef {
  /** `call(message, type, duration, callback)`; each one after the message may be left out. */
  call(message: string, ...rest: Arguments): void;
  /** `callWithAction(message, actionName, type, handler, duration)`; likewise. */
  callWithAction(message: string, actionName?: string, ...rest: Arguments): void;
  setType(message: string, type?: SnackbarType, actionName?: string): void;
  close(duration?: number, callback?: Callback): void;
  forceClose(): void;
}

interface Props {
  ref?: Ref<SnackbarRef>;
  style?: StyleProp<ViewStyle>;
  /** A floating card with an "OK" button. */
  float?: boolean;
  /** A pill for the home tab. */
  isHomePage?: boolean;
  /** Runs on a tap on the action when the call has passed no handler. */
  actionHandler?: Callback;
}

const backgrounds = {
  error: '#D32F2F',
  warning: '#FBC02D',
  success: '#388E3C',
  neutral: '#555761',
};

const SHOWN = 4000;
/** With a screen reader, it takes time to find the action of a message that was just read. */
const TO_FIND = 60_000;
const HEIGHT = 40;

/** The shopper may have chosen a longer time in Android's settings. */
const usualTime = () => Math.max(SHOWN, recommendedTimeout());

/** Callers may leave out values in between, so each value is known by its type. */
function readArguments(rest: Arguments) {
  const options: { type?: SnackbarType; time?: number; callback?: Callback } = {};
  for (const value of rest) {
    if (typeof value === 'string') options.type = value;
    else if (typeof value === 'number') options.time = value;
    else if (value) options.callback = value;
  }
  return options;
}

/** The message bar of a screen, driven through its reference. */
export default function Snackbar({ ref, style, float, isHomePage, actionHandler }: Props) {
  const [content, setContent] = useState<{
    message: string;
    type?: SnackbarType;
    actionName?: string;
  }>();
  const [height, setHeight] = useState(HEIGHT);
  const [progress] = useState(() => new Animated.Value(0));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const handler = useRef<Callback>(undefined);
  const closeCallback = useRef<Callback>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const enclosingDialog = useContext(EnclosingDialogContext);
  // Announces a repeated message again. Where a dialog covers the bar, a toast shows the message.
  useEffect(() => {
    if (!content) return;
    if (topmostDialog() === enclosingDialog) say(content.message);
    else showToast(content.message);
  }, [content, enclosingDialog]);

  const hideAfter = (delay: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      moveTo(progress, 0, 300, () => {
        setContent(undefined);
        closeCallback.current?.();
      });
    }, delay);
  };

  const show = (time: number, callback?: Callback) => {
    clearTimeout(timer.current);
    closeCallback.current = callback;
    progress.setValue(0);
    moveTo(progress, 1, 200);
    if (time > 0) hideAfter(time);
  };

  // An expired sign-in has a modal of its own.
  const setType: SnackbarRef['setType'] = (message, type, actionName) =>
    setContent(message === SESSION_EXPIRED ? undefined : { message, type, actionName });

  useImperativeHandle(ref, () => ({
    call(message, ...rest) {
      const { type, time, callback } = readArguments(rest);
      setType(message, type);
      show(time ?? usualTime(), callback);
    },
    callWithAction(message, actionName, ...rest) {
      const extraTime = actionName && isScreenReaderEnabled() ? TO_FIND : 0;
      const { type, time, callback } = readArguments(rest);
      handler.current = callback;
      setType(message, type, actionName);
      show(time ?? usualTime() + extraTime);
    },
    setType,
    close(duration, callback) {
      if (callback) closeCallback.current = callback;
      hideAfter(duration || SHOWN);
    },
    forceClose: () => setContent(undefined),
  }));

  if (!content) return null;
  const { message, type, actionName } = content;
  const size = { fontSize: Normalize(actionName ? 14 : 16) };
  // The pill is placed by its lower edge, so a longer text doesn't change how far it slides up.
  const slideDistance = isHomePage ? HEIGHT : height;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, -slideDistance] });

  return (
    <Animated.View
      {...asGroup(type === 'error' ? 'alert' : 'status')}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.bar,
        { backgroundColor: backgrounds[type ?? 'neutral'] },
        isHomePage && styles.pill,
        // A card doesn't slide up: on its way it would catch the taps for the buttons below.
        float ? [styles.card, { opacity: progress }] : { transform: [{ translateY }] },
        style,
      ]}
    >
      {float ? (
        <>
          <PrimaryText style={[styles.text, styles.cardText]}>{message}</PrimaryText>
          <Pressable role="button" onPress={() => hideAfter(300)} hitSlop={16}>
            <PrimaryTextBold style={[styles.text, styles.ok]}>OK</PrimaryTextBold>
          </Pressable>
        </>
      ) : (
        <>
          {type && (
            <View style={styles.icon}>
              {type === 'error' && <Icon name="alert-circle-outline" size={20} color="white" />}
            </View>
          )}
          <PrimaryText style={[styles.text, size, type === 'warning' && styles.onYellow]}>
            {message}
          </PrimaryText>
          {!!actionName && (
            <Pressable
              role="button"
              hitSlop={16}
              onPress={() => (handler.current ?? actionHandler)?.()}
            >
              <PrimaryText style={[styles.text, styles.action, size, !type && styles.onNeutral]}>
                {actionName}
              </PrimaryText>
            </Pressable>
          )}
        </>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: '100%',
    zIndex: 10,
    width: '100%',
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
  },
  card: {
    top: 'auto',
    right: space.sm,
    bottom: space.sm,
    left: space.sm,
    width: 'auto',
    borderRadius: 4,
    ...shadow,
  },
  pill: { left: '2.5%', width: '95%', paddingHorizontal: space.xl, borderRadius: space.xl },
  icon: { width: 20, height: 20 },
  text: { flexShrink: 1, color: 'white' },
  onYellow: { textShadowColor: 'rgba(0, 0, 0, 0.6)', textShadowRadius: 3 },
  cardText: { flex: 1, fontSize: 14 },
  ok: { fontSize: 16 },
  action: { fontFamily: fonts.medium, textDecorationLine: 'underline' },
  onNeutral: {
    paddingHorizontal: space.sm,
    paddingVertical: space.xs,
    borderRadius: radii.sm,
    color: colors.secondary,
    backgroundColor: 'white',
  },
});
