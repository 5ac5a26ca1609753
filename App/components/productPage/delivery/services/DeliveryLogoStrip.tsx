import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import DeliveryInfoContent from '@/components/delivery/DeliveryInfoContent';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import type { DeliveryWays } from '@/types/availability';
import DeliveryLogo, { logoText } from './DeliveryLogo';
import { fastServices } from './services';

interface Props {
  canDelivery?: DeliveryWays | null;
}

/** The two fast services; a tap explains them. */
export default function DeliveryLogoStrip({ canDelivery }: Props) {
  const terms = useRef<EasyModalRef>(null);
  const activeServices = fastServices(canDelivery);
  return (
    <>
      <View style={styles.row}>
        {(['sameDay', 'instant'] as const).map((name) => (
          <Pressable
            key={name}
            role="button"
            hitSlop={{ top: 4, bottom: 4 }}
            aria-label={logoText({ name, active: activeServices[name] })}
            onPress={() => terms.current?.setModal(true)}
            style={styles.half}
          >
            <DeliveryLogo name={name} active={activeServices[name]} />
          </Pressable>
        ))}
      </View>
      <EasyModal ref={terms} fullSize noRadius close withPadding title="Informasi Pengiriman">
        <ScrollView>
          <DeliveryInfoContent />
        </ScrollView>
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '80%' },
  half: { flex: 1 },
});
