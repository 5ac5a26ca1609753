import { useRef, useState } from 'react';
import {
  Animated,
  Image,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Button from '@/kit/controls/Button';
import { movesNatively } from '@/kit/motion/nativeDriver';
import StatusBarTexts from '@/platform/StatusBarTexts';
import { colors, dimensions, PrimaryTextMedium, SecondaryTextBold, space } from '@/theme';
import { keepIntroSeen } from './introSeen';

const PICTURE = { width: dimensions.width * 0.8, height: (dimensions.width * 1.6) / 3 };

const slides = [
  {
    picture: require('@/assets/images/intro/intro-1.webp'),
    title: 'Nikmati\nPengalaman Terbaru',
    text: 'Nikmati pengalaman terbaru untuk kemudahan belanja online dan pusat inspirasi dalam satu genggaman.',
  },
  {
    picture: require('@/assets/images/intro/intro-2.webp'),
    title: 'Lacak Furniturmu\nDi Mana Saja',
    text: 'Pantau keberadaan furniturmu secara langsung.',
  },
  {
    picture: require('@/assets/images/intro/intro-3.webp'),
    title: 'Jadi Member\nTanpa Ribet',
    text: 'Menjadi member Domvela tanpa kartu.\nKumpulkan poinnya dapatkan berbagai keuntungannya.',
  },
];

/** The welcome of a first launch. */
export default function IntroSlides({ action }: { action: () => void }) {
  const { top, bottom } = useSafeAreaInsets();
  const swiper = useRef<ScrollViewInstance>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const [currentIndex, setCurrentIndex] = useState(0);
  const [hasSeenAll, setHasSeenAll] = useState(false);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = Math.round(nativeEvent.contentOffset.x / dimensions.width);
    setCurrentIndex(index);
    if (index === slides.length - 1) setHasSeenAll(true);
  };

  const show = (index: number) => swiper.current?.scrollTo({ x: index * dimensions.width });

  /**
   * Animates a value of a slide: `middleValue` while the slide is centred, `goneValue` once it has
   * left.
   */
  const slideValue = (index: number, middleValue: number, goneValue: number) =>
    offset.interpolate({
      inputRange: [index - 1, index, index + 1].map((one) => one * dimensions.width),
      outputRange: [goneValue, middleValue, goneValue],
      extrapolate: 'clamp',
    });

  const begin = () => {
    keepIntroSeen();
    action();
  };

  return (
    <View style={[styles.page, { paddingBottom: bottom + space.xl }]}>
      <StatusBarTexts color="light" />
      <Image
        source={require('@/assets/images/intro/intro-background.webp')}
        style={styles.background}
      />
      <Image
        source={require('@/assets/images/domvela/wordmark-white.webp')}
        accessible
        aria-label="Domvela"
        style={[styles.brand, { marginTop: top }]}
      />
      <View style={styles.swiper}>
        <Animated.ScrollView
          ref={swiper}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
            useNativeDriver: movesNatively,
            listener: follow,
          })}
        >
          {slides.map(({ picture, title, text }, index) => (
            // Shoppers who don't know that slides can be swiped tap them.
            <Pressable
              key={title}
              accessible={false}
              tabIndex={-1}
              onPress={() => show(Math.min(index + 1, slides.length - 1))}
              style={styles.slide}
            >
              <Animated.Image
                source={picture}
                style={[styles.picture, { transform: [{ scale: slideValue(index, 1, 0.8) }] }]}
              />
              <Animated.View style={{ opacity: slideValue(index, 1, 0) }}>
                <SecondaryTextBold role="heading" style={styles.title}>
                  {title}
                </SecondaryTextBold>
                <PrimaryTextMedium style={styles.text}>{text}</PrimaryTextMedium>
              </Animated.View>
            </Pressable>
          ))}
        </Animated.ScrollView>
        <View role="tablist" style={styles.dots}>
          {slides.map(({ title }, index) => (
            <Pressable
              key={title}
              role="tab"
              aria-label={`Halaman ${index + 1} dari ${slides.length}`}
              aria-selected={index === currentIndex}
              hitSlop={{ top: 20, bottom: 20 }}
              onPress={() => show(index)}
              style={[styles.dot, index === currentIndex && styles.currentDot]}
            />
          ))}
        </View>
      </View>
      <View style={styles.foot}>
        {hasSeenAll && (
          <Button
            fullWidth
            title="Mulai"
            onPress={begin}
            style={styles.begin}
            textStyle={styles.beginText}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-evenly', backgroundColor: 'white' },
  background: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: (dimensions.width * 880) / 1084,
    // In a low window, the background must end above the texts, too.
    maxHeight: '40%',
    resizeMode: 'stretch',
  },
  brand: { alignSelf: 'center', width: 148, height: 32 },
  swiper: { height: PICTURE.height + 220, flexShrink: 1 },
  slide: { width: dimensions.width, height: '100%', alignItems: 'center' },
  picture: { ...PICTURE, flexShrink: 1, resizeMode: 'contain' },
  title: {
    minHeight: 60,
    marginTop: space.xl,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  text: {
    minHeight: 60,
    marginTop: space.md,
    paddingHorizontal: space.xl,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
  },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: space.sm },
  dot: { width: 40, height: 4, borderRadius: 2, backgroundColor: colors.lightGrey },
  currentDot: { backgroundColor: colors.domvelaBlue },
  foot: { height: 50, marginHorizontal: space.xl },
  begin: { minHeight: 50, borderRadius: 5 },
  beginText: { fontSize: 16 },
});
