import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButtonItem } from '@/components/styled';
import type { RequestState } from '@/http/useRequest';
import Button from '@/kit/controls/Button';
import FieldButton from '@/kit/controls/FieldButton';
import Icon from '@/kit/icon/Icon';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import BottomSheetModal from '@/kit/modal/BottomSheetModal';
import Answer from '@/kit/page/Answer';
import { colors, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import type { ClosingReason } from '@/types/customer';
import { isSameId } from '@/types/readers';

interface Props {
  reasons: RequestState<ClosingReason[]> & { onRetry: () => unknown };
  chosen?: ClosingReason;
  onChoose: (reason: ClosingReason) => void;
}

const TITLE = 'Pilih Alasan';

/** A tap on a reason marks it; the button below the list confirms the choice. */
export default function ReasonPicker({ reasons, chosen, onChoose }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [pendingReason, setPendingReason] = useState<ClosingReason>();
  return (
    <>
      <FieldButton
        onPress={() => {
          setPendingReason(chosen);
          setIsOpen(true);
        }}
      >
        <SecondaryTextMedium style={[styles.text, !chosen && styles.open]}>
          {chosen?.name ?? 'Pilih di sini'}
        </SecondaryTextMedium>
        <Icon name="chevron-down" size={18} color={colors.secondary} />
      </FieldButton>
      <BottomSheetModal
        modalVisible={isOpen}
        onDismiss={() => setIsOpen(false)}
        label={TITLE}
        adaptableHeight
        footer={
          <View style={styles.foot}>
            <Button
              fullWidth
              title={TITLE}
              disabled={!pendingReason}
              onPress={() => {
                if (pendingReason) onChoose(pendingReason);
                setIsOpen(false);
              }}
            />
          </View>
        }
      >
        <SecondaryTextBold role="heading" style={styles.title}>
          {TITLE}
        </SecondaryTextBold>
        <View role="radiogroup">
          <Answer {...reasons} loading={<BlocksLoading height={40} style={styles.loading} />}>
            {(list) =>
              list.map((reason) => {
                const isMarked = isSameId(
                  reason.inactive_reason_id,
                  pendingReason?.inactive_reason_id,
                );
                return (
                  <RadioButtonItem
                    key={reason.inactive_reason_id}
                    aria-checked={isMarked}
                    onPress={() => setPendingReason(reason)}
                    style={styles.reason}
                  >
                    <SecondaryTextMedium style={styles.text}>{reason.name}</SecondaryTextMedium>
                    <Icon
                      name={isMarked ? 'radio-on' : 'radio-off'}
                      color={isMarked ? colors.secondary : colors.grey}
                    />
                  </RadioButtonItem>
                );
              })
            }
          </Answer>
        </View>
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, fontSize: 15 },
  open: { color: colors.quiet },
  title: {
    paddingBottom: space.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
    fontSize: 16,
  },
  reason: { minHeight: 52, borderBottomWidth: 1, borderBottomColor: colors.lightGrey },
  loading: { paddingVertical: space.sm },
  foot: { padding: space.lg },
});
