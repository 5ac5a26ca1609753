import { StyleSheet, View } from 'react-native';
import Shimmer from '@/components/kit/loading/Shimmer';
import Picture from '@/components/kit/picture/Picture';
import { titleCase } from '@/library/format';
import { dimensions, SecondaryTextBold, space } from '@/theme';

interface Props {
  /** What the list that led here knows already. */
  name?: string;
  picture?: string;
}

export default function ProductLoading({ name, picture }: Props) {
  return (
    <View role="progressbar" aria-label="Memuat produk">
      {picture ? (
        <Picture path={picture} width={dimensions.width} height={dimensions.width} />
      ) : (
        <Shimmer height={dimensions.width} radius={0} />
      )}
      <View style={styles.texts}>
        {name ? (
          <SecondaryTextBold style={styles.name}>{titleCase(name)}</SecondaryTextBold>
        ) : (
          <Shimmer width="80%" height={24} />
        )}
        <Shimmer width="45%" height={32} />
        <Shimmer height={88} />
        <Shimmer width="60%" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: space.md, padding: space.lg },
  name: { fontSize: 20, lineHeight: 26 },
});
