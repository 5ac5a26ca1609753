import { Pressable, StyleSheet, View } from 'react-native';
import { titleCase } from '@/library/format';
import { PrimaryTextBold, PrimaryTextMedium, radii, SecondaryTextBold, space } from '@/theme';
import type { FreeItem as Item } from '@/types/cart';
import LinePicture from './LinePicture';

/** What comes along with a cart line for nothing; a tap opens it. */
export default function FreeItem({ item, onPress }: { item: Item; onPress: () => void }) {
  return (
    <Pressable role="link" onPress={onPress} style={styles.row}>
      <LinePicture line={item} size={48} />
      <View style={styles.texts}>
        {!!item.name && (
          <PrimaryTextMedium allowFontScaling={false} numberOfLines={1} style={styles.text}>
            {titleCase(item.name)}
          </PrimaryTextMedium>
        )}
        <SecondaryTextBold allowFontScaling={false} style={styles.text}>
          {item.qty_ordered ?? 1} x Rp 0
        </SecondaryTextBold>
      </View>
      <View style={styles.badge}>
        <PrimaryTextBold allowFontScaling={false} style={styles.badgeText}>
          GRATIS
        </PrimaryTextBold>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.sm,
    borderRadius: radii.sm,
    backgroundColor: '#F3F8F4',
  },
  texts: { flex: 1, gap: 2 },
  text: { fontSize: 12 },
  badge: {
    paddingHorizontal: space.sm,
    paddingVertical: 3,
    borderRadius: radii.sm,
    backgroundColor: '#238B22',
  },
  badgeText: { color: 'white', fontSize: 11 },
});
