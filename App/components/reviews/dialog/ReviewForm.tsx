import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import { ErrorText, PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { ReviewTask } from '@/types/review';
import { withRating, withTagToggled } from './draft';
import ReviewDialog from './ReviewDialog';
import ReviewedItem from './ReviewedItem';
import ReviewPhotoSlots from './ReviewPhotoSlots';
import ReviewTagPicker from './ReviewTagPicker';
import StarPicker from './StarPicker';
import { useReviewForm } from './useReviewForm';

interface Props {
  task: ReviewTask;
  open: boolean;
  onClose: () => void;
  onClosed: () => void;
  onSaved: (message: string) => void;
}

const LIMIT = 500;

/** The form for a review. It keeps its text while the camera page is open. */
export default function ReviewForm({ task, onSaved, ...dialog }: Props) {
  const { draft, setDraft, photos, isSending, failure, obstacle, send } = useReviewForm(
    task,
    onSaved,
  );
  // A review that was written elsewhere may be longer, and must not be cut off.
  const maxLength = Math.max(LIMIT, task.product.description.length);
  return (
    <ReviewDialog
      {...dialog}
      footer={
        <>
          {!!failure && (
            <ErrorText role="alert" style={styles.note}>
              {failure}
            </ErrorText>
          )}
          {!!obstacle && <PrimaryText style={styles.note}>{obstacle}</PrimaryText>}
          <Button
            fullWidth
            title="Kirim Ulasan"
            busy={isSending}
            disabled={!!obstacle}
            onPress={send}
          />
        </>
      }
    >
      <ReviewedItem product={task.product} />
      <View style={styles.stars}>
        <StarPicker
          label="Nilai produk"
          value={draft.rating}
          onChange={(rating) => setDraft((current) => withRating(current, rating))}
        />
      </View>
      <ReviewTagPicker
        draft={draft}
        onToggle={(tag) => setDraft((current) => withTagToggled(current, tag))}
      />
      <View style={styles.part}>
        <TextField
          multiline
          label="Ulasan Anda"
          placeholder="Ceritakan pengalaman Anda dengan produk ini"
          maxLength={maxLength}
          value={draft.description}
          onChangeText={(description) => setDraft((current) => ({ ...current, description }))}
          style={styles.text}
        />
        <PrimaryText style={styles.count}>{`${draft.description.length}/${maxLength}`}</PrimaryText>
      </View>
      <View style={styles.part}>
        <SecondaryTextBold role="heading">Unggah Foto</SecondaryTextBold>
        <ReviewPhotoSlots {...photos} />
      </View>
      {task.service && (
        <View style={styles.part}>
          <SecondaryTextBold role="heading">{`Pelayanan ${task.storeName}`}</SecondaryTextBold>
          <StarPicker
            label="Nilai pelayanan toko"
            value={draft.service}
            size={28}
            onChange={(service) => setDraft((current) => ({ ...current, service }))}
          />
        </View>
      )}
    </ReviewDialog>
  );
}

const styles = StyleSheet.create({
  note: { fontSize: 13, textAlign: 'center' },
  stars: { alignItems: 'center' },
  part: { gap: space.sm },
  text: { fontSize: 14 },
  count: { fontSize: 12, textAlign: 'right' },
});
