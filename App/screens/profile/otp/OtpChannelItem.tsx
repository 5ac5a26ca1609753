import { StyleSheet } from 'react-native';
import type { IconName } from '@/components/icon/paths';
import MenuRow from '@/components/MenuRow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import { contactIn } from '@/store/otpFlows';
import { colors, PrimaryText, radii, SecondaryTextBold } from '@/theme';
import type { OtpChannel } from '@/types/otp';
import { hidden } from './hidden';

const channels: Record<
  OtpChannel,
  { icon: IconName; text: string; to: 'phone' | 'email'; shown: number }
> = {
  message: { icon: 'chat', text: 'Kirim SMS ke', to: 'phone', shown: 3 },
  chat: { icon: 'phone', text: 'Kirim Whatsapp ke', to: 'phone', shown: 3 },
  email: { icon: 'mail', text: 'Kirim Email ke', to: 'email', shown: 12 },
};

/** One way that the code can take; a tap sends it. */
export default function OtpChannelItem({ item }: { item: OtpChannel }) {
  const dispatch = useAppDispatch();
  const contact = useAppSelector(({ otp }) => contactIn(otp.dataTemp));
  const channel = channels[item];
  if (!channel) return null;

  const generateOtp = () =>
    dispatch(
      OtpActions.otpGenerateRequest({
        action: contact?.action ?? '',
        channel: item,
        email: contact?.email,
        is_resend: 0,
        customer_id: String(contact?.customer_id || 0),
        phone: contact?.phone,
      }),
    );

  return (
    <MenuRow icon={channel.icon} onPress={generateOtp} style={styles.row}>
      <PrimaryText>{channel.text} </PrimaryText>
      <SecondaryTextBold numberOfLines={1}>
        {hidden(contact?.[channel.to], channel.shown)}
      </SecondaryTextBold>
    </MenuRow>
  );
}

const styles = StyleSheet.create({
  row: { borderWidth: 1, borderColor: colors.lightGrey, borderRadius: radii.md },
});
