import HeaderComponent from '@/components/header/HeaderComponent';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';

/** The app has no room simulation. This page leads to the products instead. */
export default function RoomSimulation({ navigation }: ScreenProps<'RoomSimulation'>) {
  return (
    <Page header={<HeaderComponent back navigation={navigation} />}>
      <EmptyView
        picture={require('@/assets/images/not-found.webp')}
        title="Tidak ada simulasi ruangan"
        text="Aplikasi ini tidak memiliki simulasi ruangan. Foto dan ukuran setiap produk ada di halamannya."
        action={{ title: 'Cari Produk', onPress: () => navigation.navigate('SearchPage') }}
      />
    </Page>
  );
}
