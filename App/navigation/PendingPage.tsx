import { StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import { PrimaryText, space } from '@/theme';
import type { ScreenProps, StackParams } from './params';

/** Stands in for a route whose screen is not built yet. */
export default function PendingPage({ route }: ScreenProps<keyof StackParams>) {
  return (
    <View style={styles.page}>
      <HeaderComponent back pageName={route.name} />
      <PrimaryText style={styles.text}>Halaman ini belum tersedia.</PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  text: { padding: space.xl, textAlign: 'center' },
});
