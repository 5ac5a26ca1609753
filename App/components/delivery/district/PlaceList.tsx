import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { UpperFirst } from '@/basics/format';
import { caseInsensitiveFilter } from '@/basics/lists';
import { asCurrent } from '@/kit/controls/asCurrent';
import TextField from '@/kit/controls/TextField';
import Icon from '@/kit/icon/Icon';
import Loading from '@/kit/loading/Loading';
import EmptyView from '@/kit/page/EmptyView';
import { colors, ruledRow, SecondaryTextMedium, space } from '@/theme';
import { type Id, isSameId } from '@/types/readers';
import { type Level, levelNames, type Place } from './regions';

interface Props {
  level: Level;
  /** Null when the list couldn't be loaded. */
  places: Place[] | null;
  isLoading: boolean;
  onRetry: () => void;
  selected?: Id;
  onPick: (place: Place) => void;
}

export default function PlaceList({ level, places, isLoading, onRetry, selected, onPick }: Props) {
  const [searchText, setSearchText] = useState('');
  const levelName = levelNames[level];
  if (isLoading) return <Loading />;
  if (!places)
    return (
      <EmptyView
        picture={require('@/assets/images/offline.webp')}
        text={`Daftar ${levelName.toLowerCase()} belum dapat dimuat`}
        action={{ title: 'Coba Lagi', onPress: onRetry }}
      />
    );
  return (
    <>
      <View style={styles.search}>
        <TextField
          labelInside
          label={`Cari ${levelName}...`}
          start={<Icon name="search" size={18} />}
          value={searchText}
          onChangeText={setSearchText}
          enterKeyHint="search"
        />
      </View>
      <FlatList
        data={caseInsensitiveFilter(places, searchText, 'name')}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListEmptyComponent={<EmptyView text={`${levelName} tidak ditemukan`} />}
        renderItem={({ item }) => (
          <Pressable
            role="button"
            {...asCurrent(isSameId(item.id, selected))}
            onPress={() => onPick(item)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <SecondaryTextMedium style={styles.name}>{UpperFirst(item.name)}</SecondaryTextMedium>
            {isSameId(item.id, selected) && (
              <Icon name="check" size={20} color={colors.domvelaBlue} />
            )}
          </Pressable>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: space.lg, paddingBottom: space.sm },
  list: { flexGrow: 1, paddingHorizontal: space.lg, paddingBottom: space.lg },
  row: ruledRow,
  pressed: { backgroundColor: colors.lightBlue },
  name: { flex: 1, fontSize: 15 },
});
