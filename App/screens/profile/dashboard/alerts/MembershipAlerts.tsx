import { useAppSelector } from '@/store/hooks';
import { CARD_TAKEN } from '@/store/membership';
import AlertLine from './AlertLine';

const EMAIL_TAKEN = 3;

export default function MembershipAlerts() {
  const { memberStatus, err, takenCard } = useAppSelector(({ membership }) => membership);
  return (
    <>
      {memberStatus?.check_result?.status === EMAIL_TAKEN && (
        <AlertLine text="Email Anda sudah terdaftar dalam data kami, lakukan registrasi ulang dengan email baru untuk daftar Member DOMVELA Rewards" />
      )}
      {(err === CARD_TAKEN || takenCard !== null) && (
        <AlertLine text="Nomor Member Anda terkoneksi dengan email lain, Mohon Hubungi Customer Service Domvela." />
      )}
    </>
  );
}
