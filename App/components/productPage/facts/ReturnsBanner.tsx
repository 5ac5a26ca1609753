import AppConfig from '@/config/AppConfig';
import BannerButton from '@/kit/picture/BannerButton';
import { openExternal } from '@/platform/openExternal';

export default function ReturnsBanner() {
  return (
    <BannerButton
      source={require('@/assets/images/returns-banner.webp')}
      label="Tidak cocok? Barang bisa dikembalikan. Lihat caranya"
      onPress={() => openExternal(AppConfig.returnURL)}
    />
  );
}
