import { Image, StyleSheet, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { titleCase } from '@/basics/format';
import { colors } from '@/theme';
import { colorImage } from './colorImage';
import FilterRows, { type FilterRow, type FilterRowsProps } from './FilterRows';

function swatchOf({ name, code }: FilterRow) {
  const picture = entryOf(colorImage, titleCase(name));
  return (
    <View style={[styles.swatch, !!code && { backgroundColor: code }]}>
      {picture && <Image source={picture} style={styles.picture} />}
    </View>
  );
}

/** Colours, each with a swatch. */
export default function FilterColorList(props: FilterRowsProps) {
  return <FilterRows {...props} sign={swatchOf} />;
}

const styles = StyleSheet.create({
  swatch: {
    width: 35,
    height: 35,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: 18,
  },
  picture: { width: '100%', height: '100%' },
});
