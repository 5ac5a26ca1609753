import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import IconButton from '@/kit/controls/IconButton';
import { moveTo } from '@/kit/motion/moveTo';
import { colors, shadow, space } from '@/theme';

interface Props {
  isShown: boolean;
  onPress: () => void;
}

/** Slides in once the shopper has left the top of a long list. */
export default function ScrollToTop({ isShown, onPress }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => moveTo(progress, isShown ? 1 : 0, isShown ? 300 : 1000), [isShown, progress]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [96 + bottom, 0] });
  return (
    <Animated.View
      aria-hidden={!isShown}
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[
        styles.place,
        { bottom: bottom + space.xl, opacity: progress, transform: [{ translateY }] },
      ]}
    >
      <IconButton
        hitSlop={2}
        icon="arrow-up"
        label="Kembali ke atas"
        color="white"
        tabIndex={isShown ? 0 : -1}
        onPress={onPress}
        style={styles.button}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: space.lg },
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: colors.secondary,
    ...shadow,
  },
});
