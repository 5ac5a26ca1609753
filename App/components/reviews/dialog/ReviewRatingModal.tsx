import { useState } from 'react';
import type { ReviewTask } from '@/types/review';
import { isReadOnly } from './draft';
import ReviewForm from './ReviewForm';
import ReviewHistoryDetail from './ReviewHistoryDetail';

interface Props {
  task: ReviewTask;
  /** Called when the dialog has disappeared. */
  onClosed: () => void;
  /** Called when the back end has the review, even if the dialog was closed before. */
  onSaved: (message: string) => void;
}

/** Shows the review form, or a review that can no longer be changed. */
export default function ReviewRatingModal({ task, onClosed, onSaved }: Props) {
  const [isOpen, setIsOpen] = useState(true);
  const close = () => setIsOpen(false);
  const dialog = { open: isOpen, onClose: close, onClosed };
  if (isReadOnly(task)) return <ReviewHistoryDetail product={task.product} {...dialog} />;
  return (
    <ReviewForm
      task={task}
      onSaved={(message) => {
        close();
        onSaved(message);
      }}
      {...dialog}
    />
  );
}
