import { eventType, trackMixpanel } from '@/library/analytics';
import { openChat } from '@/platform/chat';
import LinkBand from '../LinkBand';

interface Props {
  /** Says on the page why nothing has opened. */
  showSnackbar?: (message: string) => void;
}

/** Leads from a product to customer service. */
export default function CustomerServicePDP({ showSnackbar }: Props) {
  const ask = async () => {
    trackMixpanel(eventType.CUSTOMER_SERVICE_BUTTON, { Name: 'WhatsApp', Location: 'PDP' });
    if (!(await openChat())) showSnackbar?.('Anda belum memiliki aplikasi whatsapp');
  };
  return (
    <LinkBand
      icon="headset"
      title="Ada pertanyaan tentang produk ini?"
      text="Tanya layanan pelanggan kami lewat WhatsApp"
      onPress={ask}
    />
  );
}
