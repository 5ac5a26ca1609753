import { StyleSheet, View } from 'react-native';
import { rupiah, titleCase } from '@/basics/format';
import PageLink from '@/kit/page/PageLink';
import {
  colors,
  PrimaryTextBold,
  PrimaryTextMedium,
  radii,
  SecondaryTextBold,
  space,
} from '@/theme';
import type { FreeItem as Item } from '@/types/cart';
import LinePicture from './LinePicture';

/** A free product that belongs to a cart line. A tap opens its page. */
export default function FreeItem({ item, onPress }: { item: Item; onPress: () => void }) {
  return (
    <PageLink onPress={onPress} style={styles.row}>
      <LinePicture line={item} />
      <View style={styles.texts}>
        {!!item.name && (
          <PrimaryTextMedium allowFontScaling={false} numberOfLines={2} style={styles.name}>
            {titleCase(item.name)}
          </PrimaryTextMedium>
        )}
        <SecondaryTextBold allowFontScaling={false} style={styles.price}>
          {item.qty_ordered ?? 1} x {rupiah(0)}
        </SecondaryTextBold>
        <View style={styles.badge}>
          <PrimaryTextBold allowFontScaling={false} style={styles.badgeText}>
            GRATIS
          </PrimaryTextBold>
        </View>
      </View>
    </PageLink>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: space.sm,
    paddingVertical: space.md,
    paddingHorizontal: space.lg,
    borderBottomWidth: 1,
    borderColor: colors.lightGrey,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: space.xs },
  name: { fontSize: 14, lineHeight: 19 },
  price: { fontSize: 12 },
  badge: {
    paddingHorizontal: space.sm,
    paddingVertical: 3,
    borderRadius: radii.sm,
    backgroundColor: '#238B22',
  },
  badgeText: { color: 'white', fontSize: 11 },
});
