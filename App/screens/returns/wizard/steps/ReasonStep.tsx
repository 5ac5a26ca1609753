import { StyleSheet, View } from 'react-native';
import ChoiceField from '@/kit/controls/ChoiceField';
import TextField from '@/kit/controls/TextField';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReturnRefundActions from '@/store/returnRefund';
import { PrimaryText } from '@/theme';
import ProductFacts from '../../ProductFacts';
import SheetField from '../../SheetField';
import { questionsFor, reasonChange, SHORTEST_NOTES } from '../drafts';
import type { StepProps } from './stepProps';
import { variantOf } from './variantOf';

const answers = [
  { value: 'yes', name: 'Ya' },
  { value: 'no', name: 'Tidak' },
];

/** Why a product goes back. */
export default function ReasonStep({ product, draft, onChange }: StepProps) {
  const dispatch = useAppDispatch();
  const { reasons, fetchingReason, errReason } = useAppSelector((state) => state.returnRefund);
  return (
    <>
      <ProductFacts item={product} variant={variantOf(product)} />
      <SheetField
        title="Pilih alasan pengembalian"
        value={draft.reason?.name}
        owner={product.name}
        choices={reasons}
        keyOf={({ refund_reason_id }) => refund_reason_id}
        nameOf={({ name }) => name}
        onChoose={(reason) => onChange(reasonChange(reason))}
        error={errReason}
        fetching={fetchingReason}
        onRetry={() => dispatch(ReturnRefundActions.getReasonDataRequest())}
      />
      {questionsFor(draft).map(({ question_id, question }) => (
        <ChoiceField
          key={question_id}
          label={question}
          choices={answers}
          value={draft.packaging[question_id] ? 'yes' : 'no'}
          // The page keeps the answers to the other questions.
          onChange={(answer) => onChange({ packaging: { [question_id]: answer === 'yes' } })}
        />
      ))}
      <View>
        <TextField
          multiline
          labelInside
          label="Detail Alasan"
          value={draft.notes}
          onChangeText={(notes) => onChange({ notes })}
        />
        <PrimaryText style={styles.hint}>Min. {SHORTEST_NOTES} Karakter</PrimaryText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  hint: { fontSize: 11, lineHeight: 18, textAlign: 'right' },
});
