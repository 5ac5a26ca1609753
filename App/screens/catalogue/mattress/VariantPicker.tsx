import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import FieldButton from '@/kit/controls/FieldButton';
import Icon from '@/kit/icon/Icon';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { colors, ruledRow, SecondaryTextMedium, space } from '@/theme';
import type { VariantGroup } from './mattressVariants';

interface Props {
  variantList: VariantGroup[];
  selected: VariantGroup;
  onPick: (group: VariantGroup) => void;
}

/** Shows the name of the selected group. A tap opens a list, where each choice applies at once. */
export default function VariantPicker({ variantList, selected, onPick }: Props) {
  const sheet = useRef<EasyModalRef>(null);
  return (
    <>
      <FieldButton onPress={() => sheet.current?.setModal(true)}>
        <SecondaryTextMedium style={styles.label}>{selected.label}</SecondaryTextMedium>
        <Icon name="chevron-down" size={18} color={colors.secondary} />
      </FieldButton>
      <EasyModal ref={sheet} size={45} label="Panduan">
        <ScrollView role="radiogroup" contentContainerStyle={styles.list}>
          {variantList.map((group) => {
            const isSelected = group === selected;
            return (
              <Pressable
                key={group.value}
                role="radio"
                aria-checked={isSelected}
                onPress={() => onPick(group)}
                style={styles.row}
              >
                <SecondaryTextMedium style={styles.label}>{group.label}</SecondaryTextMedium>
                {isSelected && <Icon name="check" size={20} color={colors.secondary} />}
              </Pressable>
            );
          })}
        </ScrollView>
        <View style={styles.foot}>
          <Button fullWidth title="Tutup" onPress={() => sheet.current?.setModal(false)} />
        </View>
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  label: { flex: 1, fontSize: 14 },
  list: { padding: space.lg },
  row: ruledRow,
  foot: { padding: space.lg },
});
