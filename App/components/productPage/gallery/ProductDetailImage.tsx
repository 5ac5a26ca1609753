import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import Shimmer from '@/kit/loading/Shimmer';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import Picture from '@/kit/picture/Picture';
import { CARD_SIDE } from '@/kit/picture/pictures';
import LoopingSlider from '@/kit/slider/LoopingSlider';
import { deviceDetails } from '@/platform/deviceDetails';
import { dimensions, PrimaryText, space } from '@/theme';
import type { ProductDetailContext } from '../page/ProductDetailContext';
import ShareAndWishlist from '../ShareAndWishlist';
import { galleryOf } from './galleryEntries';
import PictureZoom from './PictureZoom';
import { shareProduct } from './shareProduct';
import VideoPlayer from './VideoPlayer';

type Props = Pick<
  ProductDetailContext,
  'activeVariant' | 'payload' | 'route' | 'nonListingProduct'
>;

/**
 * The pictures and videos of a product. A tap shows a picture on the whole screen. While the
 * product is loading, the picture of the card that opened the page is shown.
 */
export default function ProductDetailImage(props: Props) {
  const { activeVariant, payload, route, nonListingProduct } = props;
  const [side, setSide] = useState(dimensions.width);
  const [hasPicture, setHasPicture] = useState(false);
  const zoom = useRef<EasyModalRef>(null);

  const { sku } = activeVariant ?? {};
  const { pictures, videos } = galleryOf(activeVariant, payload, route?.params);
  const count = pictures.length + videos.length;
  const size = { width: side, height: side };

  const page = (index: number, isCurrent: boolean) => {
    const video = videos[index - pictures.length];
    if (video)
      return (
        <VideoPlayer
          id={video}
          poster={{ path: pictures[0], ...size }}
          hidden={!isCurrent}
          label={videos.length > 1 ? `Putar video ${index - pictures.length + 1}` : undefined}
          style={size}
        />
      );
    if (!count) return payload ? <Picture {...size} /> : <Shimmer {...size} radius={0} />;
    return (
      <Pressable
        role="button"
        aria-label={`Perbesar foto ${index + 1}`}
        onPress={() => zoom.current?.setModal(true)}
      >
        <Picture
          path={pictures[index]}
          {...size}
          shownSide={index ? undefined : CARD_SIDE}
          onLoad={() => setHasPicture(true)}
        />
      </Pressable>
    );
  };

  return (
    <View onLayout={({ nativeEvent }) => setSide(nativeEvent.layout.width)}>
      <LoopingSlider
        // Another variant begins with its first picture.
        key={sku}
        count={Math.max(count, 1)}
        width={side}
        hasEnds={deviceDetails.system === 'ios'}
        page={page}
      >
        {(index) => (
          <>
            <View style={styles.strip}>
              {payload && !nonListingProduct && (
                <ShareAndWishlist shareLink={() => shareProduct(payload, sku)} />
              )}
              {payload && hasPicture && (
                <View style={styles.counter}>
                  <PrimaryText style={styles.number}>{`${index + 1}/${count}`}</PrimaryText>
                  <Icon name="image" size={16} />
                </View>
              )}
            </View>
            <PictureZoom ref={zoom} pictures={pictures} start={index} />
          </>
        )}
      </LoopingSlider>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: space.lg,
  },
  counter: { flexDirection: 'row', alignItems: 'center', gap: space.xs, marginLeft: 'auto' },
  number: { fontSize: 12 },
});
