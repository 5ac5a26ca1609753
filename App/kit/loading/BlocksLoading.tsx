import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { radii, space } from '@/theme';
import Shimmer from './Shimmer';

interface Props {
  /** Of each card. */
  height: number;
  style?: StyleProp<ViewStyle>;
}

const PLACES = ['1', '2', '3', '4'];

/** The shape of cards below each other, while they are loading. */
export default function BlocksLoading({ height, style }: Props) {
  return (
    <View role="progressbar" accessible aria-label="Memuat" style={[styles.list, style]}>
      {PLACES.map((place) => (
        <Shimmer key={place} height={height} radius={radii.md} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: space.md } });
