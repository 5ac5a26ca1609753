import { Pressable, StyleSheet } from 'react-native';
import { noticeText } from '@/kit/section/Notice';
import { openMaps } from '@/platform/openMaps';
import { SecondaryText, SecondaryTextBold, TertiaryTextMedium } from '@/theme';
import type { ReorderStore } from '@/types/reorder';

/** Where the order is now. */
export default function StorePlace({ store }: { store: ReorderStore }) {
  return (
    <>
      <SecondaryText style={noticeText}>Alamat Toko:</SecondaryText>
      <SecondaryTextBold style={noticeText}>{store.address_line_2}</SecondaryTextBold>
      <Pressable
        role="link"
        hitSlop={16}
        onPress={() => openMaps(store.store_name, store.geolocation)}
        style={styles.link}
      >
        <TertiaryTextMedium style={styles.text}>Lihat Lokasi</TertiaryTextMedium>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center' },
  text: { fontSize: 14, textDecorationLine: 'underline' },
});
