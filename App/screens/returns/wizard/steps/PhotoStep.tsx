import { StyleSheet, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { photoIdOf, slotLabels } from '@/components/returns/photoSlots';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { ErrorText, space } from '@/theme';
import ProductFacts from '../../ProductFacts';
import { slotsOf } from '../drafts';
import PhotoSlot from './PhotoSlot';
import type { StepProps } from './stepProps';

/** The step for the photos: three of each piece of a product. */
export default function PhotoStep({ product, index, photos }: StepProps) {
  const { fetchingImageUrl, errImageUpload } = useAppSelector((state) => state.returnHandler);
  return slotsOf(product, index).map((slots, piece) => (
    <View key={slots.map(photoIdOf).join()} style={styles.piece}>
      <ProductFacts item={product} />
      {!!errImageUpload && (
        <ErrorText role="alert" style={styles.error}>
          {errImageUpload}
        </ErrorText>
      )}
      <View style={styles.slots}>
        {slots.map((slot) => (
          <PhotoSlot
            key={slot.imageIndex}
            label={slotLabels[slot.imageIndex - 1] ?? ''}
            owner={product.qty > 1 ? `${product.name} ${piece + 1}` : product.name}
            photo={entryOf(photos, photoIdOf(slot))?.output.image_url}
            isLoading={fetchingImageUrl}
            onPress={() => Navigate('CameraPage', { data: slot })}
          />
        ))}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  piece: { gap: space.md },
  error: { fontSize: 13, textAlign: 'center' },
  slots: { flexDirection: 'row', gap: space.sm },
});
