import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import AlertModal, { type AlertButton, ImageName } from '@/kit/modal/AlertModal';
import type { ClosedUntilReturn } from '@/kit/modal/useClosedUntilReturn';
import { useInFront } from '@/kit/page/useInFront';
import { useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import type { Callback } from '@/store/storeRecord';
import { useChange } from '@/store/useChange';
import { dropBreaksIfScaled } from '@/theme';
import type { UserProfile } from '@/types/customer';
import type { OtpPurpose } from '@/types/otp';
import { useOtpStatusReset } from '../../otp/useOtpStatusReset';
import ContactRow from './ContactRow';
import { type ContactMismatch, conflictOf } from './contactMismatch';
import SyncPhoneEmailModal from './SyncPhoneEmailModal';

type Kind = ContactMismatch['kind'];

const changeText = (contact: string) =>
  `${dropBreaksIfScaled(`Untuk mengubah ${contact},\nAnda harus melakukan verifikasi OTP`)}\n\nAnda yakin ingin melanjutkan?`;

const UNVERIFIED = 'Anda belum melakukan verifikasi data. Silakan verifikasi terlebih dulu';

const titles = {
  change: { email: changeText('Email'), phone: changeText('nomor HP') },
  verify: { email: UNVERIFIED, phone: UNVERIFIED },
  sent: {
    email:
      'Berhasil mengirimkan verifikasi ke email Anda.\nMohon refresh halaman ini setelah berhasil verifikasi via email.',
    phone: 'Berhasil mengirimkan verifikasi ke ponsel Anda.',
  },
};

interface Props {
  user: UserProfile;
  /** The question which of two contacts to keep. */
  syncPrompt: ClosedUntilReturn;
  onFailure: (text: string) => void;
}

/** The e-mail address and phone number; members verify and change them with codes. */
export default function Contacts({ user, syncPrompt, onFailure }: Props) {
  const navigation = useNavigation();
  const isInFront = useInFront();
  const fetching = useAppSelector((state) => state.user.fetching);
  useOtpStatusReset();

  const [alert, setAlert] = useState<{ step: keyof typeof titles; kind: Kind }>({
    step: 'change',
    kind: 'email',
  });
  const [isOpen, setIsOpen] = useState(false);
  const { isSending, send } = useChange((contact: Kind, end: Callback) =>
    contact === 'phone'
      ? OtpActions.otpValidatePhoneRequest(end)
      : OtpActions.otpValidateEmailRequest(end),
  );
  const open = (step: keyof typeof titles, kind: Kind) => {
    setAlert({ step, kind });
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);

  const [conflict, setConflict] = useState<ContactMismatch>();
  const [isSyncing, setIsSyncing] = useState(false);
  const checkContacts = useEffectEvent((profile: UserProfile) => {
    // While the profile is loading again, the conflict may already be solved.
    if (!isInFront || fetching || syncPrompt.isClosed) return;
    const newConflict = conflictOf(profile);
    if (newConflict) setConflict(newConflict);
    setIsSyncing(Boolean(newConflict));
  });
  useEffect(() => checkContacts(user), [user]);

  const openCode = (purpose: OtpPurpose) => {
    close();
    if (navigation.isFocused()) navigation.navigate('ValidateOtp', { purpose });
  };
  const { step, kind } = alert;
  const confirmStep = () => {
    if (step === 'sent') return kind === 'phone' ? openCode('validatePhone') : close();
    if (step === 'change') {
      close();
      navigation.navigate('EditEmailPhonePage', { data: kind });
      return;
    }
    send(kind, (failure) => {
      if (!failure) return open('sent', kind);
      close();
      onFailure(failure);
    });
  };
  const buttons: AlertButton[] = [{ buttonPrimary: true, text: 'Lanjutkan', onPress: confirmStep }];
  if (step !== 'sent') buttons.unshift({ text: 'Batal', onPress: close });

  const member = user.member_detail;
  const isVerified = (flag?: number) => (user.is_paid_member ? flag === 1 : undefined);
  return (
    <>
      <ContactRow
        label="Email"
        value={user.email}
        isVerified={isVerified(member?.is_email_verified)}
        onChange={() => open('change', 'email')}
        onVerify={() => open('verify', 'email')}
      />
      <ContactRow
        label="No Handphone"
        value={member?.member_phone || user.phone}
        isVerified={isVerified(member?.is_phone_verified)}
        onChange={() => open('change', 'phone')}
        onVerify={() => open('verify', 'phone')}
      />
      <AlertModal
        modalVisible={isOpen}
        imageName={ImageName.PROFILE}
        title={titles[step][kind]}
        buttons={buttons}
        isLoading={isSending}
        onDismiss={close}
      />
      {conflict && (
        <SyncPhoneEmailModal
          conflict={conflict}
          open={isSyncing}
          onDone={() => setIsSyncing(false)}
          onCode={() => {
            setIsSyncing(false);
            openCode(conflict.kind === 'phone' ? 'changePhone' : 'changeEmail');
          }}
          onGiveUp={(failure) => {
            setIsSyncing(false);
            syncPrompt.close();
            if (failure) onFailure(failure);
          }}
        />
      )}
    </>
  );
}
