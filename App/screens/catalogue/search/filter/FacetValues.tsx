import { StyleSheet } from 'react-native';
import Lottie from '@/kit/animation/Lottie';
import { PrimaryText, space } from '@/theme';
import type { FacetName } from './filterQuery';
import RefinementItemList, { type RefinementProps } from './RefinementItemList';
import { useInitAlgoliaStatus } from './useInitAlgoliaStatus';

const words: Record<FacetName, string> = {
  delivery_method: 'delivery_method',
  brands: 'brand',
  colors: 'warna',
  labels: 'promo',
};

/** The values of one group, an animation while they load, or a message when there are none. */
export default function FacetValues(props: RefinementProps) {
  const hasValues = props.items.length > 0;
  const isSettled = useInitAlgoliaStatus(hasValues);
  if (hasValues) return <RefinementItemList {...props} />;
  if (!isSettled) return <Lottie />;
  return <PrimaryText style={styles.text}>Maaf, {words[props.name]} tidak ditemukan.</PrimaryText>;
}

const styles = StyleSheet.create({
  text: { padding: space.lg, fontSize: 14, textAlign: 'center' },
});
