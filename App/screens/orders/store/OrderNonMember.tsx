import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { createNewest } from '@/basics/newest';
import Lottie from '@/kit/animation/Lottie';
import IconButton from '@/kit/controls/IconButton';
import TextField from '@/kit/controls/TextField';
import { useHandlerAfterRender } from '@/kit/controls/useHandlerAfterRender';
import { useHere } from '@/kit/page/useHere';
import { useTabBarPlace } from '@/kit/page/useTabBarPlace';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReceiptActions from '@/store/orderOfflineNonMember';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';
import { lookUpReceipt } from './lookUpReceipt';
import SavedReceiptRow from './SavedReceiptRow';

/** Finds a purchase in a store by its receipt number, and lists the receipts found so far. */
export default function OrderNonMember() {
  const dispatch = useAppDispatch();
  const receipts = useAppSelector(({ orderOfflineNonMember }) => orderOfflineNonMember.orderList);
  const { covered } = useTabBarPlace();
  const { isHere } = useHere();
  const [newest] = useState(createNewest);
  const [isSearching, setIsSearching] = useState(false);
  const [receiptNo, setReceiptNo] = useState('');
  const [error, setError] = useState('');

  const search = async () => {
    setError('');
    setIsSearching(true);
    // After a corrected number, the answer to the first search is ignored.
    const result = await newest.answer(lookUpReceipt(receiptNo));
    if (!result) return;
    setIsSearching(false);
    if (!isHere()) return;
    if (result.receipt) dispatch(ReceiptActions.addNewOrder(result.receipt));
    else setError(result.error);
  };
  const tapSearch = useHandlerAfterRender(search);

  return (
    <FlatList
      data={receipts}
      keyExtractor={(receipt) => `${receipt.receiptNo} ${receipt.deliveryOrder}`}
      renderItem={({ item, index }) => <SavedReceiptRow receipt={item} index={index} />}
      ItemSeparatorComponent={() => <View style={styles.line} />}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingBottom: covered }]}
      ListHeaderComponent={
        <View style={styles.form}>
          <SecondaryTextBold role="heading" style={styles.title}>
            Masukkan Nomor Receipt
          </SecondaryTextBold>
          <PrimaryText style={styles.text}>
            Masukkan nomor receipt untuk melihat detail pengiriman dan instalasi
          </PrimaryText>
          <TextField
            label="No Receipt"
            labelInside
            takes="code"
            value={receiptNo}
            onChangeText={(text) => {
              setReceiptNo(text);
              setError('');
            }}
            onSubmitEditing={search}
            returnKeyType="search"
            autoCapitalize="characters"
            autoCorrect={false}
            error={error}
            end={
              <IconButton icon="search" label="Cari" size={22} hitSlop={16} onPress={tapSearch} />
            }
          />
          {isSearching && <Lottie />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { padding: space.lg },
  form: { gap: space.md, paddingVertical: space.lg },
  title: { fontSize: 16, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
  line: { height: 1, backgroundColor: colors.lightGrey },
});
