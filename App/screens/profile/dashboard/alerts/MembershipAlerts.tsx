import { useAppSelector } from '@/store/hooks';
import AlertLine from './AlertLine';

const EMAIL_TAKEN = 3;
const CARD_TAKEN = 'Maaf, ID membership yang anda masukkan sudah digunakan user lain.';

export default function MembershipAlerts() {
  const { memberStatus, err } = useAppSelector(({ membership }) => membership);
  return (
    <>
      {memberStatus?.check_result?.status === EMAIL_TAKEN && (
        <AlertLine text="Email Anda sudah terdaftar dalam data kami, lakukan registrasi ulang dengan email baru untuk daftar Member DOMVELA Rewards" />
      )}
      {err === CARD_TAKEN && (
        <AlertLine text="Nomor Member Anda terkoneksi dengan email lain, Mohon Hubungi Customer Service Domvela." />
      )}
    </>
  );
}
