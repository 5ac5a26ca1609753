import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import SideScroll from '@/kit/list/SideScroll';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import { space } from '@/theme';
import type { ReviewImage } from '@/types/review';
import PictureZoom from '../productPage/gallery/PictureZoom';
import ReviewPhoto from './ReviewPhoto';

/** A row with a review's photos. A tap on one opens it large. */
export default function ReviewPhotos({ images }: { images: ReviewImage[] }) {
  const zoom = useRef<EasyModalRef>(null);
  const [start, setStart] = useState(0);
  const photos = [...new Set(images.map(({ image_url }) => image_url))];
  if (!photos.length) return null;

  const open = (index: number) => {
    setStart(index);
    zoom.current?.setModal(true);
  };
  return (
    <>
      <SideScroll nestedScrollEnabled contentContainerStyle={styles.row}>
        {photos.map((photo, index) => (
          <ReviewPhoto
            key={photo}
            photo={photo}
            label={`Lihat foto ${index + 1} dari ${photos.length}`}
            onPress={() => open(index)}
          />
        ))}
      </SideScroll>
      <PictureZoom ref={zoom} title="Foto Ulasan" pictures={photos} start={start} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: space.sm },
});
