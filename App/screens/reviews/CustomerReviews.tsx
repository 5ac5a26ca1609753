import { useState } from 'react';
import ReviewRatingModal from '@/components/reviews/dialog/ReviewRatingModal';
import { usePersistedState } from '@/kit/page/persistedState';
import TabView from '@/kit/page/TabView';
import { useAppSelector } from '@/store/hooks';
import type { ReviewTask } from '@/types/review';
import { purchaseKey } from './keys';
import PurchaseList from './PurchaseList';

interface Props {
  selectedTab?: 'Product' | 'History';
  onSaved: (message: string) => void;
}

const indexOf = (tab: Props['selectedTab']) => (tab === 'History' ? 1 : 0);

/** Two lists of purchases, and the dialog that their buttons open. */
export default function CustomerReviews({ selectedTab, onSaved }: Props) {
  const [selectedIndex, setSelectedIndex] = useState(indexOf(selectedTab));
  const [prevTab, setPrevTab] = useState(selectedTab);
  // A notification may choose another tab while a review is being written.
  if (selectedTab !== prevTab) {
    setPrevTab(selectedTab);
    setSelectedIndex(indexOf(selectedTab));
  }
  const [task, setTask] = usePersistedState<ReviewTask | null>('task', () => null);
  const count = useAppSelector(
    ({ reviewRating }) => reviewRating.countData?.review_product_not_reviewed,
  );
  return (
    <>
      <TabView
        selected={selectedIndex}
        remountsTabs
        onSelect={setSelectedIndex}
        tabs={[
          {
            title: 'Menunggu Diulas',
            count,
            content: <PurchaseList reviewed={0} onOpen={setTask} />,
          },
          { title: 'Ulasan Anda', content: <PurchaseList reviewed={1} onOpen={setTask} /> },
        ]}
      />
      {task && (
        <ReviewRatingModal
          key={purchaseKey(task.product)}
          task={task}
          onClosed={() => setTask(null)}
          onSaved={onSaved}
        />
      )}
    </>
  );
}
