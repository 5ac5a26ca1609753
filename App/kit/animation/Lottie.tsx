import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dimensions, PrimaryTextMedium } from '@/theme';
import { type AnimationChoice, getLottieAnimation } from './choose';
import Player from './Player';

interface Props extends AnimationChoice {
  noAutoPlay?: boolean;
  noLoop?: boolean;
  fullscreen?: boolean;
  inlineText?: string;
  /** Width and height; 100 by 90 without it. */
  customSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** Plays an animation: three bouncing dots unless a property picks another one. */
export default function Lottie({
  noAutoPlay = false,
  noLoop = false,
  fullscreen,
  inlineText,
  customSize,
  style,
  ...choice
}: Props) {
  const name = getLottieAnimation(choice);
  const isWaiting = name.endsWith('Dots') || name === 'simpleLoading';
  return (
    <View
      role={isWaiting ? 'progressbar' : undefined}
      accessible={isWaiting}
      aria-label={isWaiting ? 'Memuat' : undefined}
      style={[styles.place, !!inlineText && styles.row, fullscreen && styles.fullscreen]}
    >
      <Player
        name={name}
        autoPlay={!noAutoPlay}
        loop={!noLoop}
        style={[{ width: customSize || 100, height: customSize || 90 }, style]}
      />
      {!!inlineText && <PrimaryTextMedium style={styles.text}>{inlineText}</PrimaryTextMedium>}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row' },
  fullscreen: { flexGrow: 1, height: dimensions.height },
  text: { color: 'white', letterSpacing: 1.5 },
});
