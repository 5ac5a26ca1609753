import { StyleSheet, View } from 'react-native';
import { colors, SecondaryTextMedium, space } from '@/theme';
import type { ReviewTag } from '@/types/review';

interface Props {
  tags: ReviewTag[];
  isFilled?: boolean;
}

/** The remarks that a customer has picked. */
export default function ReviewTags({ tags, isFilled }: Props) {
  if (!tags.length) return null;
  return (
    <View style={styles.tags}>
      {tags.map(({ tag_description }) => (
        <View key={tag_description} style={[styles.tag, isFilled && styles.filled]}>
          <SecondaryTextMedium style={[styles.text, isFilled && styles.onFilled]}>
            {tag_description}
          </SecondaryTextMedium>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: space.md,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.secondary,
    borderRadius: 999,
  },
  filled: { backgroundColor: colors.secondary },
  text: { fontSize: 13 },
  onFilled: { color: 'white' },
});
