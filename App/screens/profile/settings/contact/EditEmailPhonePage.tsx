import { useState } from 'react';
import { checkContact } from '@/basics/contact';
import { invalidateTags } from '@/http/tags';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { customerOf } from '@/store/customer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import ContactForm from './ContactForm';

const sameTexts = {
  phone: 'No telepon tidak boleh sama',
  email: 'Alamat email tidak boleh sama',
};

const placeholders = { phone: 'Masukkan No. HP Baru', email: 'Masukan Email Baru' };

const CHANGED = 'Nomor HP Anda berhasil diubah.';

/**
 * Only members confirm a new phone number with a code; every customer confirms a new e-mail
 * address.
 */
export default function EditEmailPhonePage({
  navigation,
  route,
}: ScreenProps<'EditEmailPhonePage'>) {
  const kind = route.params?.data === 'phone' ? 'phone' : 'email';
  const dispatch = useAppDispatch();
  const customer = useAppSelector(customerOf);
  const memberPhone = useAppSelector(({ user }) => user.user?.member_detail?.member_phone);
  const [isChanged, setIsChanged] = useState(false);
  const { isHere, tellIfGone } = useMessages();

  const send = (typedContact: string, tell: (failure: string | null) => void) => {
    const { value, err } = checkContact(kind, typedContact);
    if (err !== undefined) return tell(err);
    // A phone number is compared in the form that is sent, an e-mail address as it was typed.
    const isSame = kind === 'phone' ? value === memberPhone : typedContact === customer?.email;
    if (isSame) return tell(sameTexts[kind]);

    const needsCode = kind === 'email' || customer?.is_paid_member;
    const end = (failure: string | null) => {
      tell(failure);
      // The back end may have changed the number even if its answer was lost.
      if (!needsCode) invalidateTags(['profile']);
      if (failure) return;
      if (needsCode) {
        const purpose = kind === 'phone' ? 'changePhone' : 'changeEmail';
        return isHere() && navigation.navigate('ValidateOtp', { purpose });
      }
      setIsChanged(true);
      tellIfGone(CHANGED);
    };
    dispatch(
      kind === 'phone'
        ? OtpActions.otpChangePhoneRequest({ new_phone: value }, end)
        : OtpActions.otpChangeEmailRequest({ new_email: value }, end),
    );
  };

  return (
    <>
      <ContactForm
        navigation={navigation}
        kind={kind}
        current={kind === 'phone' ? memberPhone || customer?.phone : customer?.email}
        placeholder={placeholders[kind]}
        action="Ganti"
        onSend={send}
      />
      <AlertModal
        modalVisible={isChanged}
        imageName={ImageName.SUCCESS_CHANGE_PHONE}
        title="Selamat"
        message={CHANGED}
        buttons={[
          {
            buttonPrimary: true,
            text: 'Kembali',
            onPress: () => {
              setIsChanged(false);
              navigation.navigate('Profile');
            },
          },
        ]}
      />
    </>
  );
}
