import { StyleSheet, View } from 'react-native';
import Lottie from '@/kit/animation/Lottie';
import FailureLine from '@/kit/page/FailureLine';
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

interface Props extends RefinementProps {
  isLoading?: boolean;
  /** Loads the values again; missing unless they have failed to load. */
  onRetry?: () => void;
}

/** The values of one group, an animation while they load, or a message when there are none. */
export default function FacetValues({ isLoading = false, onRetry, ...group }: Props) {
  const hasValues = group.items.length > 0;
  const isSettled = useInitAlgoliaStatus(hasValues);
  if (hasValues) return <RefinementItemList {...group} />;
  if (onRetry)
    return (
      <View style={group.name !== 'delivery_method' && styles.page}>
        <FailureLine text="Pilihan belum dapat dimuat" onRetry={onRetry} />
      </View>
    );
  if (isLoading || !isSettled) return <Lottie />;
  return <PrimaryText style={styles.text}>Maaf, {words[group.name]} tidak ditemukan.</PrimaryText>;
}

const styles = StyleSheet.create({
  // The other groups have a page of their own.
  page: { padding: space.lg },
  text: { padding: space.lg, fontSize: 14, textAlign: 'center' },
});
