import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Lottie from '@/kit/animation/Lottie';
import IconButton from '@/kit/controls/IconButton';
import Icon from '@/kit/icon/Icon';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import Picture from '@/kit/picture/Picture';
import { fillStyle } from '@/kit/picture/pictureProps';
import { Navigate } from '@/navigation/NavigationService';
import { colors, dimensions, ErrorText, radii, space } from '@/theme';
import PictureZoom from '../../productPage/gallery/PictureZoom';
import type { useReviewPhotos } from './useReviewPhotos';

const SLOTS = [0, 1, 2];

/**
 * Three slots for photos. A photo can be opened or removed; an empty slot opens the camera page.
 */
export default function ReviewPhotoSlots({
  images,
  isUploading,
  isDeleting,
  deletionFailure,
  remove,
}: ReturnType<typeof useReviewPhotos>) {
  const zoom = useRef<EasyModalRef>(null);
  const [start, setStart] = useState(0);
  return (
    <>
      {/* The next photo moves to a removed one's place. */}
      <DoubleTapGuard step={images.length} style={styles.row}>
        {SLOTS.map((index) => {
          const photo = images[index];
          if (!photo)
            return (
              <Pressable
                key={index}
                role="button"
                aria-label={`Tambah foto ${index + 1}`}
                aria-busy={isUploading}
                disabled={isUploading}
                onPress={() => Navigate('CameraPage')}
                style={[styles.slot, styles.empty]}
              >
                {isUploading ? (
                  <Lottie customSize={50} />
                ) : (
                  <Icon name="plus" size={28} color={colors.grey} />
                )}
              </Pressable>
            );
          return (
            <View key={index} style={styles.slot}>
              <Pressable
                role="button"
                aria-label={`Lihat foto ${index + 1}`}
                onPress={() => {
                  setStart(index);
                  zoom.current?.setModal(true);
                }}
                style={StyleSheet.absoluteFill}
              >
                <Picture path={photo} fit="cover" width={dimensions.width / 3} style={fillStyle} />
              </Pressable>
              <IconButton
                icon="trash"
                label={`Hapus foto ${index + 1}`}
                size={16}
                color={colors.error}
                hitSlop={10}
                disabled={isDeleting}
                onPress={() => remove(index)}
                style={styles.remove}
              />
            </View>
          );
        })}
      </DoubleTapGuard>
      {!!deletionFailure && <ErrorText role="alert">{deletionFailure}</ErrorText>}
      <PictureZoom ref={zoom} title="Foto Ulasan" pictures={images} start={start} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.sm },
  slot: { flex: 1, aspectRatio: 1, overflow: 'hidden', borderRadius: radii.sm },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.lightGrey,
  },
  remove: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
});
