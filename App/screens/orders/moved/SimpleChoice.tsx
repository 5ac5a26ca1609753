import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import Loading from '@/kit/loading/Loading';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import { useMessages } from '@/kit/page/useMessages';
import Notice, { noticeText } from '@/kit/section/Notice';
import { Navigate } from '@/navigation/NavigationService';
import ReorderActions from '@/store/reorder';
import { useChange } from '@/store/useChange';
import { SecondaryText, space } from '@/theme';
import type { ReorderQuery } from '@/types/reorder';
import YesNo from './YesNo';

export interface ChoiceProps {
  query: ReorderQuery;
  /** Back to the three choices. */
  onClose: () => void;
  /** Called when the choice is accepted, with the new order number if there is one. */
  onDone: (newNumber?: string) => void;
}

export const CONFIRMED = 'Terima kasih atas konfirmasi Anda. Pesanan Anda sedang diproses.';

interface Props extends ChoiceProps {
  action: 'pickup' | 'refund';
  question: ReactNode;
  /** Shown when the choice is accepted. */
  thanks: ReactNode;
}

/** A choice that only needs a confirmation: pickup or refund. */
export default function SimpleChoice(props: Props) {
  const { query, action, question, thanks, onDone, onClose } = props;
  const { state, isSending, failure, send } = useChange(ReorderActions.confirmationRequest);
  const { tellIfGone } = useMessages(`Pesanan ${query.invoice_no}`);
  if (isSending) return <Loading style={{ flex: 0, paddingVertical: space.xl }} />;
  const confirm = () =>
    send({ ...query, action }, (failure, confirmation) => {
      tellIfGone(failure ?? CONFIRMED);
      if (failure === null) onDone(confirmation?.new_order_no);
    });
  return (
    <Notice>
      {/* A quick answer takes the place of “Ya” before the second half of a double tap. */}
      <DoubleTapGuard step={state} style={styles.parts}>
        {state === 'done' ? (
          <>
            {thanks}
            <Button
              title="Kembali ke Status Pesanan"
              onPress={() => Navigate('Order', { data: { from: 'Confirmation' } })}
            />
          </>
        ) : state === 'failed' ? (
          <>
            <SecondaryText role="alert" style={noticeText}>
              {failure}
            </SecondaryText>
            <Button title="Coba Lagi" onPress={onClose} />
          </>
        ) : (
          <>
            {question}
            <YesNo onNo={onClose} onYes={confirm} />
          </>
        )}
      </DoubleTapGuard>
    </Notice>
  );
}

const styles = StyleSheet.create({ parts: { gap: space.md } });
