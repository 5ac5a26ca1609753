import { askByChat } from '@/components/help/askByChat';
import BannerButton from '@/kit/picture/BannerButton';
import { eventType, trackMixpanel } from '@/shop/analytics';

interface Props {
  /** Shows a message when the chat app can't be opened. */
  showSnackbar?: (message: string) => void;
}

/** Leads from a product to customer service. */
export default function CustomerServicePDP({ showSnackbar }: Props) {
  const ask = () => {
    trackMixpanel(eventType.CUSTOMER_SERVICE_BUTTON, { Name: 'WhatsApp', Location: 'PDP' });
    askByChat(showSnackbar);
  };
  return (
    <BannerButton
      source={require('@/assets/images/help-banner.webp')}
      label="Butuh bantuan? Tanya kami lewat WhatsApp"
      onPress={ask}
    />
  );
}
