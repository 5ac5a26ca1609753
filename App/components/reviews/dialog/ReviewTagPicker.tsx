import { Pressable, StyleSheet, View } from 'react-native';
import { useAnswer } from '@/http/useAnswer';
import Lottie from '@/kit/animation/Lottie';
import RetryFooter from '@/kit/list/RetryFooter';
import { requests } from '@/shop/requests';
import { colors, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import type { ReviewTag } from '@/types/review';
import ReviewTags from '../ReviewTags';
import { type Draft, hasTag, tagKey, tagTypeOf } from './draft';

interface Props {
  draft: Draft;
  onToggle: (tag: ReviewTag) => void;
}

function Choice({ draft, onToggle }: Props) {
  const type = tagTypeOf(draft.rating);
  const { data, error, fetching, refresh } = useAnswer(requests.getReviewTags, type);
  if (error && !fetching) return <RetryFooter onPress={refresh} />;
  if (!data) return <Lottie customSize={60} />;
  return (
    <View style={styles.tags}>
      {data.map((tag: ReviewTag) => {
        const isChosen = hasTag(draft, tag);
        return (
          <Pressable
            key={tagKey(tag)}
            role="checkbox"
            aria-checked={isChosen}
            hitSlop={8}
            onPress={() => onToggle(tag)}
            style={[styles.tag, isChosen && styles.chosen]}
          >
            <SecondaryTextMedium style={[styles.text, isChosen && styles.onChosen]}>
              {tag.tag_description}
            </SecondaryTextMedium>
          </Pressable>
        );
      })}
    </View>
  );
}

/** Short remarks to pick from: complaints for few stars, praise for many. */
export default function ReviewTagPicker({ draft, onToggle }: Props) {
  const type = tagTypeOf(draft.rating);
  return (
    <View style={styles.picker}>
      <SecondaryTextBold role="heading">
        {type === 1 ? 'Apa keluhan Anda?' : 'Apa saja yang baik?'}
      </SecondaryTextBold>
      {draft.isFormer ? (
        <ReviewTags isFilled tags={draft.tags} />
      ) : (
        <Choice key={type} draft={draft} onToggle={onToggle} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { gap: space.sm },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: space.md,
    paddingVertical: 7,
    borderWidth: 1,
    borderColor: colors.domvelaBlue,
    borderRadius: 999,
  },
  chosen: { backgroundColor: colors.domvelaBlue },
  text: { fontSize: 13 },
  onChosen: { color: 'white' },
});
