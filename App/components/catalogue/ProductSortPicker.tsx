import { useRef } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { eventType, trackMixpanel } from '@/library/analytics';
import { colors, PrimaryText, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import { WithContext } from '../context/PageContext';
import Icon from '../icon/Icon';
import EasyModal, { type EasyModalRef } from '../modal/EasyModal';
import { HeaderPills, SortItemContainer } from '../styled';
import type { CatalogueListContext } from './listContext';
import { useAnswer } from './useAnswer';

const orders: Record<string, string> = {
  matching: 'Paling Relevan',
  lowestPrice: 'Harga Termurah',
  highestPrice: 'Harga Termahal',
  newArrival: 'Produk Terbaru',
  highestDiscount: 'Diskon Tertinggi',
  alfabetAsc: 'Nama Produk A-Z',
  alfabetDesc: 'Nama Produk Z-A',
  highestReview: 'Ulasan Terbanyak',
  highestRating: 'Rating Tertinggi',
};

/** Names the order of the product list; a tap offers the others. */
function ProductSortPicker({
  handler,
  setHandler,
  fetchingProduct = false,
}: Partial<CatalogueListContext>) {
  const sheet = useRef<EasyModalRef>(null);
  const { isWaiting, wait } = useAnswer(fetchingProduct, () => sheet.current?.setModal(false));

  const choose = (sortType: string) => {
    if (!handler) return;
    trackMixpanel(eventType.CLICK_URUT_BERDASARKAN, { Name: orders[sortType] });
    wait();
    setHandler?.({ ...handler, sortType, from: 0 });
  };

  return (
    <>
      <HeaderPills role="button" onPress={() => sheet.current?.setModal(true)}>
        <Icon name="sort" size={18} color={colors.secondary} />
        <SecondaryTextMedium numberOfLines={1} style={styles.pill}>
          {orders[handler?.sortType ?? ''] ?? 'Urut berdasarkan'}
        </SecondaryTextMedium>
      </HeaderPills>
      <EasyModal ref={sheet} close withPadding title="Urut Berdasarkan" size={72}>
        <ScrollView role="radiogroup" contentContainerStyle={styles.list}>
          {Object.entries(orders).map(([key, label]) => {
            const isChosen = key === handler?.sortType;
            return (
              <SortItemContainer
                key={key}
                role="radio"
                aria-checked={isChosen}
                aria-label={label}
                onPress={() => choose(key)}
              >
                {isChosen ? (
                  <SecondaryTextBold style={styles.label}>{label}</SecondaryTextBold>
                ) : (
                  <PrimaryText style={styles.label}>{label}</PrimaryText>
                )}
                {isChosen && isWaiting && (
                  <ActivityIndicator size="small" color={colors.secondary} />
                )}
                {isChosen && !isWaiting && <Icon name="check" size={20} color={colors.secondary} />}
              </SortItemContainer>
            );
          })}
        </ScrollView>
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  pill: { flexShrink: 1, fontSize: 13 },
  list: { paddingHorizontal: space.lg, paddingBottom: space.xl },
  label: { fontSize: 14 },
});

export default WithContext(ProductSortPicker);
