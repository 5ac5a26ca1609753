import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { caseInsensitiveFilter } from '@/basics/lists';
import TextField from '@/kit/controls/TextField';
import Icon from '@/kit/icon/Icon';
import { space } from '@/theme';
import FilterRows, { type FilterRowsProps } from './FilterRows';

/** Brands or promotions, with a text field to search them. */
export default function FilterBrandList({ rows, onToggle }: FilterRowsProps) {
  const [searchText, setSearchText] = useState('');
  return (
    <>
      <View style={styles.search}>
        <TextField
          label="Cari"
          value={searchText}
          onChangeText={setSearchText}
          enterKeyHint="search"
          start={<Icon name="search" size={18} />}
        />
      </View>
      <FilterRows rows={caseInsensitiveFilter(rows, searchText, 'name')} onToggle={onToggle} />
    </>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: space.lg, paddingTop: space.lg },
});
