import AppConfig from '@/config/AppConfig';
import { openExternal } from '@/platform/openExternal';
import LinkBand from '../LinkBand';

export default function ReturnsBanner() {
  return (
    <LinkBand
      icon="refresh"
      title="Tidak cocok? Bisa dikembalikan"
      text="Lihat cara dan syarat pengembalian barang"
      onPress={() => openExternal(AppConfig.returnURL)}
    />
  );
}
