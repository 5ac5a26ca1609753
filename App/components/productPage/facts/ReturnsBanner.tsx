import AppConfig from '@/config/AppConfig';
import PictureBand from '@/kit/picture/PictureBand';
import { openExternal } from '@/platform/openExternal';

export default function ReturnsBanner() {
  return (
    <PictureBand
      source={require('@/assets/images/returns-banner.webp')}
      label="Tidak cocok? Barang bisa dikembalikan. Lihat caranya"
      onPress={() => openExternal(AppConfig.returnURL)}
    />
  );
}
