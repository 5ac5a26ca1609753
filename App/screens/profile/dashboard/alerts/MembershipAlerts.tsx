import { useAppSelector } from '@/store/hooks';
import { CARD_TAKEN } from '@/store/membership';
import { isEmailTaken } from '../reactions';
import AlertLine from './AlertLine';

export default function MembershipAlerts() {
  const { err, takenCard } = useAppSelector(({ membership }) => membership);
  const isTaken = useAppSelector(isEmailTaken);
  return (
    <>
      {isTaken && (
        <AlertLine text="Email Anda sudah terdaftar dalam data kami, lakukan registrasi ulang dengan email baru untuk daftar Member DOMVELA Rewards" />
      )}
      {(err === CARD_TAKEN || takenCard !== null) && (
        <AlertLine text="Nomor Member Anda terkoneksi dengan email lain, Mohon Hubungi Customer Service Domvela." />
      )}
    </>
  );
}
