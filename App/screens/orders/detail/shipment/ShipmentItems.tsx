import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { space } from '@/theme';
import type { OrderItem } from '@/types/order';
import OrderItemRow from './OrderItemRow';

const SHOWN = 3;

/** The first products of a shipment, and a sheet with all of them. */
export default function ShipmentItems({ items }: { items: OrderItem[] }) {
  const itemsModal = useRef<EasyModalRef>(null);
  return (
    <View>
      {items.slice(0, SHOWN).map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a free item may repeat a bought one
        <OrderItemRow key={index} item={item} />
      ))}
      {items.length > SHOWN && (
        <Button
          kind="text"
          title="Lihat Semua Barang"
          onPress={() => itemsModal.current?.setModal(true)}
        />
      )}
      <EasyModal ref={itemsModal} size={80} close title="Daftar barang">
        <FlatList
          data={items}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <OrderItemRow item={item} modal={itemsModal} />}
          contentContainerStyle={styles.list}
        />
      </EasyModal>
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: space.lg } });
