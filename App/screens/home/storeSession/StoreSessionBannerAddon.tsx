import Button from '@/kit/controls/Button';
import { Navigate } from '@/navigation/NavigationService';

/** The next thing to do in a store. */
export default function StoreSessionBannerAddon() {
  return (
    <Button
      fullWidth
      icon="barcode"
      title="Scan Produk"
      onPress={() => Navigate('ScanPage', { scanType: 'barcode' })}
    />
  );
}
