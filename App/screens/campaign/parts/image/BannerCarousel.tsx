import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import LoopingSlider, { type LoopingSliderRef } from '@/kit/slider/LoopingSlider';
import SliderDots from '@/kit/slider/SliderDots';
import { colors, dimensions } from '@/theme';
import type { CampaignPicture } from '@/types/campaign';
import BannerRow from './BannerRow';
import type { OnPicture } from './PictureLink';
import { bannerSizes } from './pictureSizes';
import SliderArrows from './SliderArrows';

interface Props {
  slides: CampaignPicture[][];
  width: number;
  onPress: OnPicture;
}

/** Banners that take turns. */
export default function BannerCarousel({ slides, width, onPress }: Props) {
  const slider = useRef<LoopingSliderRef>(null);
  const height = Math.max(
    ...slides.flatMap((pictures) => bannerSizes(pictures, width).map((size) => size.height)),
  );
  return (
    <LoopingSlider
      ref={slider}
      count={slides.length}
      width={dimensions.width}
      shownFor={4000}
      page={(index, isCurrent) => (
        <View style={[styles.slide, { height }]}>
          <BannerRow
            pictures={slides[index] ?? []}
            width={width}
            hidden={!isCurrent}
            onPress={onPress}
          />
        </View>
      )}
      style={styles.carousel}
    >
      {(current) =>
        slides.length > 1 && (
          <>
            <SliderArrows height={height} onTurn={(by) => slider.current?.turn(by)} />
            <SliderDots
              count={slides.length}
              current={current}
              color={colors.secondary}
              otherColor={colors.lightGrey}
              style={styles.dots}
            />
          </>
        )
      }
    </LoopingSlider>
  );
}

const styles = StyleSheet.create({
  carousel: { marginTop: 10, paddingBottom: 30 },
  slide: { alignItems: 'center' },
  dots: { position: 'absolute', bottom: 12, left: 12 },
});
