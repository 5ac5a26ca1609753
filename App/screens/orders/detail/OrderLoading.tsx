import { StyleSheet, View } from 'react-native';
import FactsLoading from '@/kit/loading/FactsLoading';
import Shimmer from '@/kit/loading/Shimmer';
import { radii, space } from '@/theme';

/** Grey shapes in place of an order's page while it loads. */
export default function OrderLoading() {
  return (
    <View style={styles.page}>
      <FactsLoading />
      <Shimmer height={100} radius={radii.md} />
      <Shimmer height={270} radius={radii.md} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: space.xl, padding: space.lg } });
