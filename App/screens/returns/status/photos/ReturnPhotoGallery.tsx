import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import Picture from '@/kit/picture/Picture';
import { fillStyle } from '@/kit/picture/pictureProps';
import { dimensions, radii, space } from '@/theme';
import type { ReturnImage } from '@/types/returns';

/** The photos of a return, three for each piece in a row. A tap on one opens it large. */
export default function ReturnPhotoGallery({ images }: { images: ReturnImage[] }) {
  const [enlargedPath, setEnlargedPath] = useState('');
  const sheet = useRef<EasyModalRef>(null);
  return (
    <>
      <View style={styles.rows}>
        {images.map(({ priority, image_url }, index) => (
          <Pressable
            key={priority}
            role="button"
            aria-label={`Perbesar foto ${index + 1}`}
            onPress={() => {
              setEnlargedPath(image_url);
              sheet.current?.setModal(true);
            }}
            style={styles.photo}
          >
            <Picture path={image_url} fit="cover" width={dimensions.width / 3} style={fillStyle} />
          </Pressable>
        ))}
      </View>
      <EasyModal ref={sheet} fullSize close label="Foto produk yang diunggah">
        <Picture
          path={enlargedPath}
          label="Foto produk yang diunggah"
          width={dimensions.width}
          style={styles.large}
        />
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: space.sm },
  photo: {
    flexGrow: 1,
    flexBasis: '30%',
    maxWidth: '32%',
    aspectRatio: 1,
    overflow: 'hidden',
    borderRadius: radii.sm,
  },
  large: { flex: 1, width: '100%' },
});
