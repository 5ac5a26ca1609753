import { Pressable, StyleSheet } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { useHandlerAfterRender } from '@/kit/controls/useHandlerAfterRender';
import Icon from '@/kit/icon/Icon';
import type { IconName } from '@/kit/icon/paths';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import { contactIn } from '@/store/otpFlows';
import { colors, dimensions, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import type { OtpChannel } from '@/types/otp';
import { maskContact } from './maskContact';

const channels: Record<
  OtpChannel,
  { icon: IconName; text: string; to: 'phone' | 'email'; shownCount: number }
> = {
  message: { icon: 'chat', text: 'Kirim SMS ke', to: 'phone', shownCount: 3 },
  chat: { icon: 'cellphone', text: 'Kirim Whatsapp ke', to: 'phone', shownCount: 3 },
  email: { icon: 'mail', text: 'Kirim Email ke', to: 'email', shownCount: 12 },
};

/** One way to get the code, such as by SMS; a tap sends the code. */
export default function OtpChannelItem({ item }: { item: string }) {
  const dispatch = useAppDispatch();
  const contact = useAppSelector(({ otp }) => contactIn(otp.dataTemp));
  const generateOtp = useHandlerAfterRender(() =>
    dispatch(
      OtpActions.otpGenerateRequest({
        action: contact?.action ?? '',
        channel: item,
        email: contact?.email,
        is_resend: 0,
        customer_id: String(contact?.customer_id || 0),
        phone: contact?.phone,
      }),
    ),
  );
  const channel = entryOf(channels, item);
  if (!channel) return null;

  return (
    <Pressable
      role="button"
      onPress={generateOtp}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon name={channel.icon} size={20} color={colors.domvelaBlue} />
      <PrimaryText style={styles.text}>
        {channel.text}{' '}
        <SecondaryTextBold>
          {maskContact(contact?.[channel.to], channel.shownCount)}
        </SecondaryTextBold>
      </PrimaryText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    width: dimensions.width * 0.9,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: space.md,
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
  },
  pressed: { backgroundColor: colors.lightBlue },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
});
