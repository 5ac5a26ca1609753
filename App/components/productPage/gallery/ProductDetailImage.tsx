import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Icon from '@/components/kit/icon/Icon';
import Shimmer from '@/components/kit/loading/Shimmer';
import type { EasyModalRef } from '@/components/kit/modal/EasyModal';
import Picture from '@/components/kit/picture/Picture';
import { CARD_SIDE } from '@/library/pictures';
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
 * The pictures and videos of a product; a tap shows a picture up close. Until the product is here, it
 * stands with what the card that led here has shown.
 */
export default function ProductDetailImage(props: Props) {
  const { activeVariant, payload, route, nonListingProduct } = props;
  const [side, setSide] = useState(dimensions.width);
  const [seen, setSeen] = useState({ sku: activeVariant?.sku, index: 0 });
  const [hasPicture, setHasPicture] = useState(false);
  const zoom = useRef<EasyModalRef>(null);

  const { sku } = activeVariant ?? {};
  const { pictures, videos } = galleryOf(activeVariant, payload, route?.params);
  const count = pictures.length + videos.length;
  // Another variant begins with its first picture.
  const index = seen.sku === sku ? Math.min(seen.index, count - 1) : 0;

  return (
    <View onLayout={({ nativeEvent }) => setSide(nativeEvent.layout.width)}>
      <ScrollView
        key={sku}
        horizontal
        pagingEnabled
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => {
          const next = Math.round(nativeEvent.contentOffset.x / side);
          if (next !== index) setSeen({ sku, index: next });
        }}
      >
        {pictures.map((path, place) => (
          <Pressable
            key={path ?? ''}
            role="button"
            aria-label={`Perbesar foto ${place + 1}`}
            onPress={() => zoom.current?.setModal(true)}
          >
            <Picture
              path={path}
              width={side}
              height={side}
              shownSide={place ? undefined : CARD_SIDE}
              onLoad={() => setHasPicture(true)}
            />
          </Pressable>
        ))}
        {count === 0 &&
          (payload ? (
            <Picture width={side} height={side} />
          ) : (
            <Shimmer width={side} height={side} radius={0} />
          ))}
        {videos.map((id, place) => (
          <VideoPlayer
            key={id}
            id={id}
            poster={pictures[0]}
            hidden={place !== index - pictures.length}
            label={videos.length > 1 ? `Putar video ${place + 1}` : undefined}
            style={{ width: side, height: side }}
          />
        ))}
      </ScrollView>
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
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: space.lg,
  },
  counter: { flexDirection: 'row', alignItems: 'center', gap: space.xs, marginLeft: 'auto' },
  number: { fontSize: 12 },
});
