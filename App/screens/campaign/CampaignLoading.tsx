import { StyleSheet, View } from 'react-native';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import Shimmer from '@/kit/loading/Shimmer';
import { space } from '@/theme';

/** Grey shapes while a campaign is loading: a picture, some text, and offers. */
export default function CampaignLoading() {
  return (
    <View>
      <Shimmer height={195} radius={0} />
      <View style={styles.body}>
        <Shimmer width="40%" height={20} />
        <Shimmer width="90%" />
        <Shimmer width="65%" />
        <BlocksLoading height={180} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ body: { gap: space.lg, padding: space.lg } });
