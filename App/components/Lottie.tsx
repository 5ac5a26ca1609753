import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { dimensions, PrimaryTextMedium } from '@/theme';
import Loading from './Loading';

export interface AnimationChoice {
  notif?: boolean;
  notfound?: boolean;
  buttonBlueLoading?: boolean;
  loginRegisterPageFB?: boolean;
  loginRegisterPageGoogle?: boolean;
  addToCart?: boolean;
  wishlist?: boolean;
  mainBannerPromoAnniv?: boolean;
  simpleLoading?: boolean;
}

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
  fullscreen,
  inlineText,
  customSize,
  style,
  buttonBlueLoading,
}: Props) {
  return (
    <View style={[styles.place, !!inlineText && styles.row, fullscreen && styles.fullscreen]}>
      <Loading
        size="small"
        color={buttonBlueLoading ? 'white' : undefined}
        style={[{ flex: 0, width: customSize || 100, height: customSize || 90 }, style]}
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
