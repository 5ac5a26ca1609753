import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import { Navigate } from '@/navigation/NavigationService';
import { SecondaryTextMedium, space } from '@/theme';
import type { ReturnStatus } from '@/types/returns';
import ReturnPhotoGallery from './ReturnPhotoGallery';

/** Shows the photos of a return after a tap. While its status is "new", they can be changed. */
export default function ReturnUploadedPhotos({ request }: { request: ReturnStatus }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <SecondaryTextMedium style={styles.text}>Foto produk yang diunggah</SecondaryTextMedium>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} />
      </Pressable>
      {isOpen && <ReturnPhotoGallery images={request.item.images} />}
      {isOpen && request.status === 'new' && (
        <Button
          kind="outlined"
          icon="pencil"
          title="Ubah Foto"
          onPress={() => Navigate('EditRefundStatusImagePage', { data: request })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, minHeight: 44 },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
});
