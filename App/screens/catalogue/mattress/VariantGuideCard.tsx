import { Image, Pressable, StyleSheet } from 'react-native';
import { colors, radii, SecondaryTextMedium, space } from '@/theme';
import type { VariantDetail } from './mattressVariants';
import { openVariantProducts } from './openVariantProducts';
import VariantDescription from './VariantDescription';

interface Props {
  data: VariantDetail;
  /** The card's place in its group. */
  index: number;
  /** The cards of the group share one box for the description of the selected card. */
  isSingleDescription: boolean;
  /** The selected card. */
  itemIndex: number;
  setItemIndex: (index: number) => void;
}

const POINTER = 30;

export default function VariantGuideCard({
  data,
  index,
  isSingleDescription,
  itemIndex,
  setItemIndex,
}: Props) {
  const { name, image, description } = data;
  const isDimmed = isSingleDescription && index !== itemIndex;
  const width = description ? 200 : 150;
  return (
    <Pressable
      role={isSingleDescription ? 'button' : 'link'}
      aria-label={name}
      onPress={() => (isSingleDescription ? setItemIndex(index) : openVariantProducts(data))}
      style={[{ width }, isDimmed && styles.dimmed]}
    >
      <SecondaryTextMedium style={styles.name}>{name}</SecondaryTextMedium>
      <Image source={image} style={styles.picture} />
      {!!description && !isSingleDescription && (
        <VariantDescription text={description} bubblePosition={(width - POINTER) / 2} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  name: { marginBottom: space.sm, fontSize: 13, textAlign: 'center' },
  picture: {
    width: '100%',
    height: 200,
    borderRadius: radii.md,
    resizeMode: 'contain',
    backgroundColor: colors.lightBlue,
  },
});
