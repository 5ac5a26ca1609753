import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/basics/format';
import LongText from '@/kit/text/LongText';
import SpeechBubble from '@/kit/text/SpeechBubble';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { ProductReview } from '@/types/review';
import RatingStars from '../productCard/RatingStars';
import ReviewPhotos from './ReviewPhotos';
import ReviewTags from './ReviewTags';

/** What a customer has published about a product, and what the shop has replied. */
function ReviewCard({ data }: { data: ProductReview }) {
  const { customer_name, rating, posted_at, review_tags, review_images, description } = data;
  const reply = data.review_comment;
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <View style={styles.author}>
          <SecondaryTextBold style={styles.name}>{customer_name}</SecondaryTextBold>
          <RatingStars rating={rating} />
        </View>
        <PrimaryText style={styles.date}>{formatDate(posted_at, 'DD MMMM YYYY')}</PrimaryText>
      </View>
      <ReviewTags tags={review_tags} />
      <ReviewPhotos images={review_images} />
      {!!description && <LongText>{description}</LongText>}
      {!!reply?.comment && (
        <SpeechBubble bubbleFilled bubblePosition={10} style={styles.reply}>
          <View style={styles.line}>
            <SecondaryTextBold style={styles.name}>
              {`Admin Domvela - ${reply.admin_user.firstname}`}
            </SecondaryTextBold>
            <PrimaryText style={styles.date}>
              {formatDate(reply.created_at, 'DD MMMM YYYY')}
            </PrimaryText>
          </View>
          <PrimaryText style={styles.text}>{reply.comment}</PrimaryText>
        </SpeechBubble>
      )}
    </View>
  );
}

export default memo(ReviewCard);

const styles = StyleSheet.create({
  card: {
    gap: space.md,
    paddingVertical: space.lg,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: space.md },
  author: { flex: 1, gap: space.xs },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 18 },
  date: { fontSize: 12, lineHeight: 18 },
  reply: {
    gap: space.sm,
    padding: space.md,
    borderColor: colors.notice,
    borderRadius: 0,
    backgroundColor: colors.notice,
  },
  text: { fontSize: 14, lineHeight: 21 },
});
