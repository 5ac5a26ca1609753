import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import FieldButton from '@/kit/controls/FieldButton';
import LabeledField from '@/kit/controls/LabeledField';
import Icon from '@/kit/icon/Icon';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import Answer from '@/kit/page/Answer';
import { ruledRow, SecondaryText, space } from '@/theme';

interface Props<Choice> {
  /** The title of the sheet. The field shows it until something is chosen. */
  title: string;
  /** The sheet's height in percent of the screen. */
  size?: number;
  value?: string;
  /** Shown above the field. */
  label?: string;
  disabled?: boolean;
  /** Null until they have loaded. */
  choices: Choice[] | null;
  keyOf: (choice: Choice) => string | number;
  nameOf: (choice: Choice) => string;
  onChoose: (choice: Choice) => void;
  /** Tells screen readers which product or form the field belongs to. */
  owner?: string;
  error?: string | null;
  fetching?: boolean;
  onRetry?: () => void;
}

/** A field whose value is chosen from a sheet. */
export default function SheetField<Choice>({
  title,
  size = 80,
  value = title,
  label,
  disabled,
  choices,
  keyOf,
  nameOf,
  onChoose,
  owner = label,
  error,
  fetching,
  onRetry = () => {},
}: Props<Choice>) {
  const sheet = useRef<EasyModalRef>(null);
  return (
    <>
      <LabeledField label={label}>
        <FieldButton
          aria-label={[value, owner].filter(Boolean).join(', ')}
          disabled={disabled}
          onPress={() => sheet.current?.setModal(true)}
        >
          <SecondaryText style={styles.text}>{value}</SecondaryText>
          <Icon name="chevron-down" size={18} />
        </FieldButton>
      </LabeledField>
      <EasyModal ref={sheet} size={size} close withPadding title={title}>
        <Answer data={choices} error={error} fetching={fetching} onRetry={onRetry}>
          {(loadedChoices) => (
            <ScrollView>
              {loadedChoices.map((choice) => (
                <Pressable
                  key={keyOf(choice)}
                  role="button"
                  onPress={() => {
                    onChoose(choice);
                    sheet.current?.setModal(false);
                  }}
                  style={({ pressed }) => [styles.row, pressed && styles.pressed]}
                >
                  <SecondaryText style={styles.text}>{nameOf(choice)}</SecondaryText>
                </Pressable>
              ))}
            </ScrollView>
          )}
        </Answer>
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
  row: { ...ruledRow, marginHorizontal: space.lg },
  pressed: { opacity: 0.6 },
});
