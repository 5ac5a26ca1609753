import { useState } from 'react';
import { StyleSheet } from 'react-native';
import VideoPlayer from '@/components/productPage/gallery/VideoPlayer';
import { videoIdOf } from '@/components/productPage/gallery/videos';
import LoopingSlider from '@/kit/slider/LoopingSlider';
import SliderDots from '@/kit/slider/SliderDots';
import { colors } from '@/theme';
import { CampaignVideo } from '@/types/campaign';
import { oneOrMore } from '@/types/readers';
import { type CampaignPartProps, currentContentOf } from '../partProps';

const DOTS_HEIGHT = 30;

/** One video, or several that take turns until the shopper plays one. */
export default function TemplateVideo({ part, width, height }: CampaignPartProps) {
  const [hasPlayed, setHasPlayed] = useState(false);
  const videos = (currentContentOf(oneOrMore(CampaignVideo), part) ?? []).flatMap(
    ({ vid_id }) => videoIdOf(vid_id) ?? [],
  );
  const [first] = videos;
  if (!first) return null;
  if (videos.length === 1)
    return <VideoPlayer id={first} style={{ width, height: height + DOTS_HEIGHT }} />;
  return (
    <LoopingSlider
      count={videos.length}
      width={width}
      shownFor={hasPlayed ? undefined : 4000}
      page={(index, isCurrent) => (
        <VideoPlayer
          id={videos[index] ?? first}
          label={`Putar video ${index + 1}`}
          hidden={!isCurrent}
          onPlay={() => setHasPlayed(true)}
          style={{ width, height }}
        />
      )}
      style={styles.slider}
    >
      {(current) => (
        <SliderDots
          count={videos.length}
          current={current}
          color={colors.domvelaBlue}
          otherColor={colors.lightGrey}
          style={styles.dots}
        />
      )}
    </LoopingSlider>
  );
}

const styles = StyleSheet.create({
  slider: { paddingBottom: DOTS_HEIGHT },
  dots: { position: 'absolute', bottom: 12, left: 12 },
});
