import { useAppSelector } from '@/store/hooks';
import { isEmailTaken } from '../questions';
import AlertLine from './AlertLine';

export default function MembershipAlerts() {
  const takenCard = useAppSelector(({ membership }) => membership.takenCard);
  const isTaken = useAppSelector(isEmailTaken);
  return (
    <>
      {isTaken && (
        <AlertLine text="Email Anda sudah terdaftar dalam data kami, lakukan registrasi ulang dengan email baru untuk daftar Member DOMVELA Rewards" />
      )}
      {takenCard !== null && (
        <AlertLine text="Nomor Member Anda terkoneksi dengan email lain, Mohon Hubungi Customer Service Domvela." />
      )}
    </>
  );
}
