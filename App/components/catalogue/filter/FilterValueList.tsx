import { useState } from 'react';
import { FlatList, Image, Pressable, StyleSheet, View } from 'react-native';
import { UpperCase } from '@/library/format';
import { caseInsensitiveFilter } from '@/library/lists';
import { colors, PrimaryText, space } from '@/theme';
import Icon from '../../icon/Icon';
import TextField from '../../TextField';
import Tick from '../../Tick';
import { colorImage } from './colorImage';

export interface FilterRow {
  id: string;
  name: string;
  /** The code of a colour. */
  code?: string;
  isChecked: boolean;
}

interface Props {
  rows: FilterRow[];
  onToggle: (id: string) => void;
  /** Shows what the rows' colours look like. */
  withColours?: boolean;
  /** The text field above the list narrows it. */
  searchLabel?: string;
}

function Swatch({ name, code }: Pick<FilterRow, 'name' | 'code'>) {
  const picture = colorImage[UpperCase(name)];
  return (
    <View style={[styles.swatch, !!code && { backgroundColor: code }]}>
      {picture && <Image source={picture} style={styles.picture} />}
    </View>
  );
}

/** The values of one filter with their ticks. */
export default function FilterValueList({ rows, onToggle, withColours, searchLabel }: Props) {
  const [wanted, setWanted] = useState('');
  return (
    <>
      {searchLabel && (
        <View style={styles.search}>
          <TextField
            label={searchLabel}
            value={wanted}
            onChangeText={setWanted}
            start={<Icon name="search" size={18} />}
          />
        </View>
      )}
      <FlatList
        data={caseInsensitiveFilter(rows, wanted, 'name')}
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
            <Tick isOn={item.isChecked} />
            {withColours && <Swatch name={item.name} code={item.code} />}
            <PrimaryText style={styles.name}>{UpperCase(item.name)}</PrimaryText>
          </Pressable>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: space.lg, paddingTop: space.lg },
  list: { padding: space.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md, minHeight: 52 },
  swatch: {
    width: 35,
    height: 35,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: 18,
  },
  picture: { width: '100%', height: '100%' },
  name: { flexShrink: 1, fontSize: 14 },
});
