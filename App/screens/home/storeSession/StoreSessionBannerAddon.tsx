import Button from '@/kit/controls/Button';
import { Navigate } from '@/navigation/NavigationService';

/** The button for the next step of a shopper in a store: scanning a product. */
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
