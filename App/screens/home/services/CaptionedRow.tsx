import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { colors, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import type { Captioned } from './servicePages';

interface Props {
  items: Captioned[];
  title?: string;
  /** Shows large photos on a grey background instead of small icons. */
  large?: boolean;
}

/** Pictures with their captions, side by side. */
export default function CaptionedRow({ items, title, large }: Props) {
  return (
    <View style={large && styles.background}>
      {!!title && (
        <SecondaryTextBold role="heading" style={styles.title}>
          {title}
        </SecondaryTextBold>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {items.map(({ caption, picture }) => (
          <View key={caption} style={[styles.item, !large && styles.narrow]}>
            <Image source={picture} style={large ? styles.photo : styles.sign} />
            <PrimaryText style={styles.caption}>{caption}</PrimaryText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  background: { gap: space.md, paddingVertical: space.lg, backgroundColor: colors.blueBackground },
  title: { paddingHorizontal: space.lg, fontSize: 16 },
  row: { gap: space.md, paddingHorizontal: space.lg },
  item: { alignItems: 'center', gap: space.sm },
  narrow: { width: 120 },
  sign: { width: 55, height: 55, resizeMode: 'contain' },
  photo: { width: 300, height: 154, borderRadius: radii.md },
  caption: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
});
