import { StyleSheet, View } from 'react-native';
import FactsLoading from '@/kit/loading/FactsLoading';
import Shimmer from '@/kit/loading/Shimmer';
import { space } from '@/theme';

/** Grey shapes in place of `JobDetail` while it loads. */
export default function JobLoading() {
  return (
    <View>
      <Shimmer height={250} radius={0} />
      <View style={styles.body}>
        <Shimmer width="40%" height={20} />
        <Shimmer width="70%" />
        <Shimmer width="60%" />
        <Shimmer width="40%" height={20} />
        <FactsLoading />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ body: { gap: space.lg, padding: space.lg } });
