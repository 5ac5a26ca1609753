import { Pressable, StyleSheet, View } from 'react-native';
import AppConfig from '@/config/AppConfig';
import { openExternal } from '@/platform/openExternal';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';
import Icon from '../icon/Icon';

export default function ReturnsBanner() {
  return (
    <Pressable role="link" onPress={() => openExternal(AppConfig.returnURL)} style={styles.band}>
      <View style={styles.circle}>
        <Icon name="refresh" size={24} color={colors.domvelaBlue} />
      </View>
      <View style={styles.texts}>
        <SecondaryTextBold style={styles.title}>Tidak cocok? Bisa dikembalikan</SecondaryTextBold>
        <PrimaryText style={styles.text}>Lihat cara dan syarat pengembalian barang</PrimaryText>
      </View>
      <Icon name="chevron-right" size={20} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.lg,
    backgroundColor: '#E5F7FF',
  },
  circle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'white',
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14 },
  text: { fontSize: 12, lineHeight: 18 },
});
