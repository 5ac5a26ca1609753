import { StyleSheet } from 'react-native';
import { colors, radii, ruledRow, space } from '@/theme';

/** The rows below a keyword that is being typed. */
export const searchResultStyles = StyleSheet.create({
  row: { ...ruledRow, gap: space.md, paddingHorizontal: space.lg },
  pressed: { backgroundColor: colors.lightBlue },
  text: { flexShrink: 1, fontSize: 14 },
  category: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 44,
    margin: space.lg,
    paddingHorizontal: space.lg,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
  },
  products: { gap: space.md, paddingVertical: space.lg },
  productsTitle: { marginHorizontal: space.lg },
  productRow: { gap: space.sm, paddingHorizontal: space.lg },
  product: { width: 160 },
});
