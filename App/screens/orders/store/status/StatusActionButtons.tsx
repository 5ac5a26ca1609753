import { StyleSheet, View } from 'react-native';
import { askByChat } from '@/components/help/askByChat';
import Button from '@/kit/controls/Button';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { space } from '@/theme';

interface Props {
  isDelivery: boolean;
  onRefresh: () => void;
  onMessage: (message: string) => void;
}

export default function StatusActionButtons({ isDelivery, onRefresh, onMessage }: Props) {
  const refresh = () => {
    onRefresh();
    const { CLICK_REFRESH_STATUS_PENGIRIMAN, CLICK_REFRESH_STATUS_INSTALASI } = eventType;
    trackMixpanel(isDelivery ? CLICK_REFRESH_STATUS_PENGIRIMAN : CLICK_REFRESH_STATUS_INSTALASI);
  };
  const chat = () => {
    trackMixpanel(eventType.CUSTOMER_SERVICE_BUTTON, {
      Name: 'WhatsApp',
      Location: isDelivery ? 'Status Pengiriman' : 'Status Instalasi',
    });
    askByChat(onMessage);
  };
  return (
    <View style={styles.row}>
      <Button fullWidth icon="refresh" title="Refresh" onPress={refresh} style={styles.button} />
      <Button fullWidth icon="chat" title="Chat CS" onPress={chat} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.md },
  button: { flex: 1 },
});
