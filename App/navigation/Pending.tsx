import EmptyView from '@/components/kit/page/EmptyView';
import { Navigate } from './NavigationService';

/** Stands in for a screen that is not built yet. */
export default function Pending() {
  return (
    <EmptyView
      picture={require('@/assets/images/not-found.webp')}
      title="Segera hadir"
      text="Halaman ini belum tersedia."
      action={{ title: 'Kembali ke Home', onPress: () => Navigate('Home') }}
    />
  );
}
