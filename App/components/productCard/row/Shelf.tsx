import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Picture from '@/kit/picture/Picture';
import { colors, dimensions, space } from '@/theme';

interface Props {
  /** The path of a picture from the back end, or a picture that the app contains. */
  banner?: string | ImageSourcePropType;
  /** What the banner says. */
  label?: string;
  /** The products, which cover the lower edge of the banner. */
  children: ReactNode;
}

const { width } = dimensions;
const size = { width, height: (width * 600) / 1280 };
const COVERED = 16;

/** A banner with its products in front of the lower edge. */
export default function Shelf({ banner, label, children }: Props) {
  return (
    <View>
      {banner === undefined || typeof banner === 'string' ? (
        <Picture path={banner} label={label} {...size} />
      ) : (
        <Image source={banner} accessible aria-label={label} style={[size, styles.own]} />
      )}
      <View style={styles.goods}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  own: { backgroundColor: colors.blueBackground },
  goods: { marginTop: -COVERED, minHeight: space.xl },
});
