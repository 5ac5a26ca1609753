import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import MenuRow from '@/kit/controls/MenuRow';
import type { IconName } from '@/kit/icon/paths';
import { PrimaryText, radii, SecondaryTextBold, shadow, space } from '@/theme';

interface Row {
  icon: IconName | ImageSourcePropType;
  title: string;
  subtitle: string;
  onPress: () => void;
}

/** A heading and rows that lead to pages. */
export default function MenuSection({ title, rows }: { title: string; rows: Row[] }) {
  return (
    <View style={styles.section}>
      <SecondaryTextBold role="heading" style={styles.heading}>
        {title}
      </SecondaryTextBold>
      <View style={[styles.card, shadow]}>
        {rows.map((row, index) => (
          <MenuRow
            key={row.title}
            icon={row.icon}
            onPress={row.onPress}
            style={index > 0 && styles.next}
          >
            <SecondaryTextBold>{row.title}</SecondaryTextBold>
            <PrimaryText style={styles.subtitle}>{row.subtitle}</PrimaryText>
          </MenuRow>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: space.sm, marginTop: space.xl, marginHorizontal: space.lg },
  heading: { fontSize: 16 },
  card: { overflow: 'hidden', borderRadius: radii.md, backgroundColor: 'white' },
  next: { borderTopWidth: 1, borderTopColor: '#EEF2F6' },
  subtitle: { fontSize: 12 },
});
