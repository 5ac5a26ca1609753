import type { ReactNode } from 'react';
import { FlatList, Pressable, StyleSheet } from 'react-native';
import { UpperCase } from '@/basics/format';
import TickBox from '@/kit/controls/TickBox';
import { PrimaryText, ruledRow, space } from '@/theme';

export interface FilterRow {
  id: string;
  name: string;
  /** The code of a colour. */
  code?: string;
  isChecked: boolean;
}

export interface FilterRowsProps {
  rows: FilterRow[];
  onToggle: (id: string) => void;
}

interface Props extends FilterRowsProps {
  /** Renders something between a row's tick and its name, such as a colour. */
  sign?: (row: FilterRow) => ReactNode;
}

/** The values of one filter with their ticks. */
export default function FilterRows({ rows, onToggle, sign }: Props) {
  return (
    <FlatList
      data={rows}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <Pressable
          role="checkbox"
          aria-checked={item.isChecked}
          onPress={() => onToggle(item.id)}
          style={styles.row}
        >
          <TickBox isOn={item.isChecked} />
          {sign?.(item)}
          <PrimaryText style={styles.name}>{UpperCase(item.name)}</PrimaryText>
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { padding: space.lg },
  row: { ...ruledRow, gap: space.md, minHeight: 52 },
  name: { flexShrink: 1, fontSize: 14 },
});
