import { Pressable, StyleSheet } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, PrimaryTextBold, space } from '@/theme';

interface Props {
  name: string;
  /** A tap shows its subcategories instead of products. */
  leadsDown: boolean;
  onPress: () => void;
}

export default function CategoryTreeItem({ name, leadsDown, onPress }: Props) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <PrimaryTextBold style={[styles.name, name.length > 40 && styles.longName]}>
        {name}
      </PrimaryTextBold>
      {leadsDown && <Icon name="chevron-right" size={20} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    marginBottom: space.md,
    paddingHorizontal: space.xl,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: 28,
    backgroundColor: 'white',
  },
  pressed: { opacity: 0.6 },
  name: { flex: 1, fontSize: 16 },
  longName: { fontSize: 12, lineHeight: 18 },
});
