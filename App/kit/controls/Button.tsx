import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, PrimaryTextBold, radii, space } from '@/theme';
import Lottie from '../animation/Lottie';
import Icon from '../icon/Icon';
import type { IconName } from '../icon/paths';
import { asCurrent } from './asCurrent';
import { mainButton } from './enterKey';
import { useHandlerAfterRender } from './useHandlerAfterRender';

interface Props {
  /** Empty for a button with an icon alone, which needs a `label`. */
  title: string;
  onPress: () => void;
  kind?: 'filled' | 'outlined' | 'text';
  /** Shows moving dots in place of the title and takes no presses. */
  busy?: boolean;
  /** While busy the title stays, beside a small animation. */
  keepsTitle?: boolean;
  disabled?: boolean;
  /** For one of several buttons that offer a choice: whether it is the chosen one. */
  isChosen?: boolean;
  small?: boolean;
  fullWidth?: boolean;
  icon?: IconName;
  /** What a screen reader says when the title alone says too little. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export default function Button({
  title,
  onPress,
  kind = 'filled',
  busy = false,
  keepsTitle,
  disabled = false,
  isChosen,
  small,
  fullWidth,
  icon,
  label = title,
  style,
  textStyle,
}: Props) {
  const isFilled = kind === 'filled';
  const color = isFilled ? 'white' : colors.domvelaBlue;
  const isOff = disabled || busy;
  const press = useHandlerAfterRender(() => isOff || onPress());
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={busy}
      aria-disabled={isOff}
      disabled={isOff}
      hitSlop={small ? 4 : undefined}
      {...(isChosen !== undefined && asCurrent(isChosen))}
      {...(isFilled && !small && mainButton)}
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        fullWidth && styles.wide,
        small && styles.small,
        styles[kind],
        { alignSelf: fullWidth ? 'stretch' : 'center' },
        disabled && styles.disabled,
        pressed && styles.pressed,
        style,
      ]}
    >
      {busy && keepsTitle ? (
        <Lottie simpleLoading customSize={30} inlineText={title} />
      ) : (
        <>
          {/* While busy, the hidden title keeps the button's width: nothing beside it moves. */}
          <View aria-hidden={busy} style={[styles.content, busy && styles.unseen]}>
            {icon && <Icon name={icon} size={small ? 16 : 20} color={color} />}
            {!!title && (
              <PrimaryTextBold
                style={[styles.title, small && styles.smallTitle, { color }, textStyle]}
              >
                {title}
              </PrimaryTextBold>
            )}
          </View>
          {busy && (
            <View style={styles.wait}>
              <Lottie buttonBlueLoading={isFilled} addToCart={!isFilled} style={styles.dots} />
            </View>
          )}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xl,
    paddingVertical: space.sm,
    borderRadius: radii.sm,
  },
  // Two of these may share a row.
  wide: { paddingHorizontal: space.sm },
  small: { minHeight: 36, paddingHorizontal: space.md, paddingVertical: space.xs },
  filled: { backgroundColor: colors.domvelaBlue },
  outlined: { borderWidth: 1.5, borderColor: colors.grey, backgroundColor: 'white' },
  text: { paddingHorizontal: space.sm },
  disabled: { opacity: 0.4 },
  pressed: { opacity: 0.8 },
  content: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flexShrink: 1, fontSize: 14, textAlign: 'center' },
  smallTitle: { fontSize: 12 },
  unseen: { opacity: 0 },
  wait: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  dots: { width: 30, height: 20 },
});
