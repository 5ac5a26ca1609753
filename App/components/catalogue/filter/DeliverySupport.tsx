import { type ReactNode, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import DeliveryInfoContent from '@/components/delivery/DeliveryInfoContent';
import Icon from '@/kit/icon/Icon';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useAppSelector } from '@/store/hooks';
import { colors, PrimaryText, SecondaryTextBold, space, TertiaryTextMedium } from '@/theme';
import { filterCard } from './filterCard';

/** The delivery methods that a filter offers, with a button that explains them. */
export default function DeliverySupport({ children }: { children: ReactNode }) {
  const information = useRef<EasyModalRef>(null);
  const hasExpressDelivery = useAppSelector(({ misc: { expressDelivery } }) =>
    [expressDelivery?.same_day, expressDelivery?.instant_delivery].includes('1'),
  );
  return (
    <View style={styles.card}>
      <SecondaryTextBold role="heading" style={styles.heading}>
        Dukungan Pengiriman
      </SecondaryTextBold>
      {children}
      <Pressable
        role="button"
        onPress={() => {
          trackMixpanel(eventType.CLICK_INFORMASI_PENGIRIMAN_DI_FILTER);
          information.current?.setModal(true);
        }}
        style={styles.information}
      >
        <TertiaryTextMedium style={styles.link}>{'Informasi pengiriman '}</TertiaryTextMedium>
        <Icon name="help-circle" size={18} color={colors.tertiary} />
      </Pressable>
      {!hasExpressDelivery && (
        <PrimaryText style={styles.text}>
          Untuk saat ini pengiriman Sameday & Instant hanya support di area Jakarta
        </PrimaryText>
      )}
      <EasyModal ref={information} close withPadding title="Informasi Pengiriman">
        <ScrollView>
          <DeliveryInfoContent />
        </ScrollView>
      </EasyModal>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...filterCard, gap: space.xs },
  heading: { fontSize: 16 },
  information: { flexDirection: 'row', alignItems: 'center', gap: space.xs, minHeight: 48 },
  link: { fontSize: 13 },
  text: { fontSize: 13, lineHeight: 20 },
});
