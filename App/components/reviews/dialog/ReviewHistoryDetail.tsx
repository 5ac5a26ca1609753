import { ScrollView, StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { colors, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import type { ReviewableProduct } from '@/types/review';
import RatingStars from '../../productCard/RatingStars';
import { shareReviewed } from '../../productPage/gallery/shareProduct';
import ReviewPhotos from '../ReviewPhotos';
import ReviewTags from '../ReviewTags';
import ReviewDialog from './ReviewDialog';
import ReviewedItem from './ReviewedItem';

interface Props {
  product: ReviewableProduct;
  open: boolean;
  onClose: () => void;
  onClosed: () => void;
}

/** A review that can no longer be changed. */
export default function ReviewHistoryDetail({ product, ...dialog }: Props) {
  return (
    <ReviewDialog
      {...dialog}
      footer={
        <Button
          fullWidth
          title="Bagikan manfaat produk ini"
          onPress={() => shareReviewed(product)}
        />
      }
    >
      <ReviewedItem product={product}>
        <PrimaryText>Nilai Ulasan</PrimaryText>
        <RatingStars rating={product.rating} />
      </ReviewedItem>
      <View style={styles.part}>
        <SecondaryTextBold role="heading">Pendapat Anda tentang produk ini</SecondaryTextBold>
        <ReviewTags isFilled tags={product.review_tags} />
      </View>
      <View style={styles.part}>
        <SecondaryTextBold role="heading">Ulasan Anda</SecondaryTextBold>
        <ScrollView nestedScrollEnabled style={styles.box} contentContainerStyle={styles.inside}>
          <PrimaryText style={styles.text}>{product.description}</PrimaryText>
        </ScrollView>
      </View>
      <View style={styles.part}>
        <SecondaryTextBold role="heading">Unggah Foto</SecondaryTextBold>
        <ReviewPhotos images={product.review_images} />
      </View>
    </ReviewDialog>
  );
}

const styles = StyleSheet.create({
  part: { gap: space.sm },
  box: { height: 120, borderRadius: radii.sm, backgroundColor: colors.blueBackground },
  inside: { padding: space.md },
  text: { fontSize: 14, lineHeight: 21 },
});
