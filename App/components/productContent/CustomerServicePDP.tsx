import { eventType, trackMixpanel } from '@/library/analytics';
import { askByChat } from '../askByChat';
import LinkBand from '../LinkBand';

interface Props {
  /** Says on the page why nothing has opened. */
  showSnackbar?: (message: string) => void;
}

/** Leads from a product to customer service. */
export default function CustomerServicePDP({ showSnackbar }: Props) {
  const ask = () => {
    trackMixpanel(eventType.CUSTOMER_SERVICE_BUTTON, { Name: 'WhatsApp', Location: 'PDP' });
    askByChat(showSnackbar);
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
