import { useState } from 'react';
import type { ReviewTask } from '@/types/review';
import { isFinal } from './draft';
import ReviewForm from './ReviewForm';
import ReviewHistoryDetail from './ReviewHistoryDetail';

interface Props {
  task: ReviewTask;
  /** It is out of sight. */
  onClosed: () => void;
  /** A review has arrived, even if its dialog was closed meanwhile. */
  onSaved: (message: string) => void;
}

/** Lets a customer review a purchase, or read a review that stands for good. */
export default function ReviewRatingModal({ task, onClosed, onSaved }: Props) {
  const [isOpen, setIsOpen] = useState(true);
  const close = () => setIsOpen(false);
  const dialog = { open: isOpen, onClose: close, onClosed };
  if (isFinal(task)) return <ReviewHistoryDetail product={task.product} {...dialog} />;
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
