import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import TextField from '@/kit/controls/TextField';
import Icon from '@/kit/icon/Icon';
import CardsLoading from '@/kit/loading/CardsLoading';
import EmptyView from '@/kit/page/EmptyView';
import Note from '@/kit/text/Note';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { SecondaryTextBold, space } from '@/theme';
import type { StockLocation } from '@/types/product';
import PickupStore from './PickupStore';
import { filterBySearchTerm, filterData } from './pickupStores';
import { useShopperPosition } from './useShopperPosition';

interface Props {
  stores: StockLocation[];
  onPick: (store: StockLocation, distance?: number) => void;
}

/** A search is reported this long after the last letter, in milliseconds. */
const REPORT_DELAY = 2000;

export default function StoreList({ stores, onPick }: Props) {
  const position = useShopperPosition();
  const [searchText, setSearchText] = useState('');
  const foundStores = position ? filterData(filterBySearchTerm(stores, searchText), position) : [];

  // Not cleared on unmount: the search is also reported if the shopper chooses a store first.
  const report = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    clearTimeout(report.current);
    if (!searchText) return;
    const send = () => trackMixpanel(eventType.SELF_PICKUP, { Name: searchText });
    report.current = setTimeout(send, REPORT_DELAY);
  }, [searchText]);

  return (
    <FlatList
      data={foundStores}
      keyExtractor={({ place }) => `${place.store?.store_code} ${place.pickup_code}`}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <View style={styles.head}>
          <TextField
            labelInside
            label="Cari toko"
            start={<Icon name="search" size={18} />}
            placeholder="Pilih lokasi toko yang Anda inginkan"
            value={searchText}
            onChangeText={setSearchText}
            enterKeyHint="search"
          />
          <Note>
            {'Anda memilih untuk '}
            <SecondaryTextBold>mengambil sendiri</SecondaryTextBold>
            {' pesanan di toko pilihan Anda Domvela.'}
          </Note>
        </View>
      }
      ListEmptyComponent={
        position ? (
          <EmptyView
            picture={require('@/assets/images/domvela/store-not-detected.webp')}
            text="Maaf, lokasi pengambilan Anda tidak ditemukan"
          />
        ) : (
          <CardsLoading />
        )
      }
      renderItem={({ item: { place, distance } }) => (
        <PickupStore place={place} distance={distance} onPick={() => onPick(place, distance)} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: space.md, padding: space.lg },
  head: { gap: space.md },
});
