import type { RefObject } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HeaderPills, SortItemContainer } from '@/components/styled';
import Icon from '@/kit/icon/Icon';
import Loading from '@/kit/loading/Loading';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { colors, PrimaryText, SecondaryTextMedium, space, TertiaryTextBold } from '@/theme';
import HeaderComponent from '../header/HeaderComponent';

interface Props<Order extends string> {
  /** The modal that lists the sort orders. The parent closes it after a choice. */
  ref: RefObject<EasyModalRef | null>;
  /** The name of each sort order. */
  orders: Record<Order, string>;
  chosen?: Order;
  /** The list is loading in the chosen order. */
  isWaiting?: boolean;
  onChoose: (order: Order) => void;
}

const TITLE = 'Urut Berdasarkan';

/** Shows how a product list is sorted. A tap opens the other sort orders. */
export default function SortPicker<Order extends string>({
  ref,
  orders,
  chosen,
  isWaiting = false,
  onChoose,
}: Props<Order>) {
  return (
    <>
      <HeaderPills
        role="button"
        onPress={() => ref.current?.setModal(true)}
        style={styles.shrinking}
      >
        <Icon name="sort" size={18} color={colors.secondary} />
        <SecondaryTextMedium adjustsFontSizeToFit numberOfLines={2} style={styles.pill}>
          {(chosen && orders[chosen]) || 'Urut berdasarkan'}
        </SecondaryTextMedium>
      </HeaderPills>
      <EasyModal ref={ref} title={TITLE} fullSize noRadius noSafeView>
        <HeaderComponent pageName={TITLE} close rightAction={() => ref.current?.setModal(false)} />
        <ScrollView role="radiogroup" contentContainerStyle={styles.list}>
          {(Object.keys(orders) as Order[]).map((order) => {
            const label = orders[order];
            const isChosen = order === chosen;
            return (
              <SortItemContainer
                key={order}
                role="radio"
                aria-checked={isChosen}
                aria-label={label}
                onPress={() => {
                  trackMixpanel(eventType.CLICK_URUT_BERDASARKAN, { Name: label });
                  onChoose(order);
                }}
              >
                {isChosen ? (
                  <TertiaryTextBold>{label}</TertiaryTextBold>
                ) : (
                  <PrimaryText>{label}</PrimaryText>
                )}
                {isChosen && isWaiting && <Loading size="small" />}
                {isChosen && !isWaiting && <Icon name="check" size={20} color={colors.tertiary} />}
              </SortItemContainer>
            );
          })}
        </ScrollView>
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  pill: { flexShrink: 1, fontSize: 13, lineHeight: 16 },
  list: { paddingHorizontal: space.lg, paddingVertical: space.sm },
});
