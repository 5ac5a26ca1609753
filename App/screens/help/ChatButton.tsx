import { askByChat } from '@/components/help/askByChat';
import Button from '@/kit/controls/Button';
import { eventType, trackMixpanel } from '@/shop/analytics';

interface Props {
  /** The page that shows the button, for analytics. */
  location: string;
  /** Shows a message when no chat has opened. */
  onMessage: (message: string) => void;
}

export default function ChatButton({ location, onMessage }: Props) {
  const onPress = () => {
    trackMixpanel(eventType.CUSTOMER_SERVICE_BUTTON, { Name: 'WhatsApp', Location: location });
    askByChat(onMessage);
  };
  return <Button fullWidth icon="chat" title="Chat Dengan Domvela" onPress={onPress} />;
}
