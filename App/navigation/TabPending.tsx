import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PrimaryText, SecondaryTextBold, space } from '@/theme';

/** Stands in for a tab whose screen is not built yet. */
export default function TabPending() {
  const { name } = useRoute();
  return (
    <View style={styles.page}>
      <SecondaryTextBold role="heading">{name}</SecondaryTextBold>
      <PrimaryText>Halaman ini belum tersedia.</PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.sm },
});
