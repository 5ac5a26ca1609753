import { Pressable, StyleSheet } from 'react-native';
import Picture from '@/kit/picture/Picture';
import LoopingSlider from '@/kit/slider/LoopingSlider';
import SliderDots from '@/kit/slider/SliderDots';
import { dimensions, space } from '@/theme';
import type { HomeBanner } from '@/types/content';
import { openBanner } from './banners';

const { width } = dimensions;
export const slideSize = { width, height: width * 0.75 };

interface Props {
  banners: HomeBanner[];
  /** The first picture has loaded: now the others load, and the dots show. */
  hasPicture: boolean;
  onPicture: () => void;
}

export default function BannerSlider({ banners, hasPicture, onPicture }: Props) {
  const page = (index: number, isCurrent: boolean) => {
    const banner = banners[index];
    return (
      banner && (
        <Pressable
          role="button"
          aria-label={banner.img_alt || 'Promo'}
          tabIndex={isCurrent ? 0 : -1}
          onPress={() => openBanner(banner)}
          style={slideSize}
        >
          {/* The other pictures load later, so that they don't delay the visible one. */}
          {(hasPicture || isCurrent) && (
            <Picture urgent path={banner.img_src} {...slideSize} onLoad={onPicture} />
          )}
        </Pressable>
      )
    );
  };
  return (
    <LoopingSlider
      count={banners.length}
      width={width}
      shownFor={4000}
      page={page}
      style={slideSize}
    >
      {(current) =>
        hasPicture &&
        banners.length > 1 && (
          <SliderDots
            count={banners.length}
            current={current}
            color="white"
            otherColor="rgba(255, 255, 255, 0.3)"
            style={styles.dots}
          />
        )
      }
    </LoopingSlider>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 34,
    padding: space.xs,
    borderRadius: space.sm,
    // Keeps the dots visible on light pictures.
    backgroundColor: 'rgba(25, 62, 109, 0.35)',
  },
});
