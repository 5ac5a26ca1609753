import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fonts, SecondaryTextBold, space } from '@/theme';

interface Props {
  title?: ReactNode;
  /** Opens the whole list, of which the section shows a part. */
  onSeeAll?: () => void;
  /** What that link says. */
  seeAll?: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One of the parts that a long page is made of, below its heading. */
export default function Section({
  title,
  onSeeAll,
  seeAll = 'Lihat Semua',
  children,
  style,
}: Props) {
  return (
    <View style={[styles.section, style]}>
      {!!title && (
        <View style={styles.head}>
          <SecondaryTextBold role="heading" style={styles.title}>
            {title}
          </SecondaryTextBold>
          {onSeeAll && (
            <Pressable
              role="link"
              aria-label={typeof title === 'string' ? `${seeAll} ${title}` : undefined}
              hitSlop={16}
              onPress={onSeeAll}
            >
              <SecondaryTextBold style={styles.link}>{seeAll}</SecondaryTextBold>
            </Pressable>
          )}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: space.md, paddingTop: space.xl },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
    paddingHorizontal: space.lg,
  },
  title: { flexShrink: 1, fontSize: fonts.md },
  link: { fontSize: 13 },
});
