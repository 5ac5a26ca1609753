import { rupiah } from '@/basics/format';
import { purposeOf } from '@/components/account/otp/flows';
import { type AlertImage, ImageName } from '@/kit/modal/alertImages';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { hasField, targetOf } from '@/store/otpFlows';
import type { RootState } from '@/store/records';
import type { OtpPurpose } from '@/types/otp';

interface Outcome {
  /** What the code is for. */
  about?: string;
  title: string;
  message?: string;
  imageName: AlertImage;
  /** The button that leads to what the shopper got for the code. */
  onwards?: {
    text: string;
    route: 'VoucherRedeemPage' | 'TabViewOnlineVoucher' | 'CartPage';
    track: () => void;
  };
}

const redeemOutcome = (route: 'VoucherRedeemPage' | 'TabViewOnlineVoucher'): Outcome => ({
  about: 'Tukar Poin',
  title: 'Selamat',
  message: 'Anda berhasil menukarkan voucher.',
  imageName: ImageName.SUCCESS_CHANGE_EMAIL,
  onwards: {
    text: 'Lihat Voucher Saya',
    route,
    track: () => trackMixpanel(eventType.LIHAT_VOUCHER_SAYA, { Location: 'Redeem Point Page' }),
  },
});

const outcomes: Record<OtpPurpose, Outcome> = {
  changePhone: {
    about: 'Ubah Nomor HP',
    title: 'Selamat',
    message: 'Nomor HP Anda berhasil diubah.',
    imageName: ImageName.SUCCESS_CHANGE_PHONE,
  },
  changeEmail: {
    about: 'Ubah Email',
    title: 'Selamat',
    message: 'Alamat email berhasil diubah.',
    imageName: ImageName.SUCCESS_CHANGE_EMAIL,
  },
  validatePhone: {
    about: 'Verifikasi Nomor HP',
    title: 'Selamat',
    message: 'Nomor HP Anda berhasil diverifikasi',
    imageName: ImageName.SUCCESS_CHANGE_EMAIL,
  },
  redeemVoucher: redeemOutcome('VoucherRedeemPage'),
  redeemVoucherOnline: redeemOutcome('TabViewOnlineVoucher'),
  deleteAccount: {
    about: 'Tutup Akun',
    title: 'Akun Kamu Berhasil Ditutup',
    message:
      'Akun kamu berhasil ditutup, email dan nomor telepon yang ditutup tidak bisa dipakai kembali, semoga kita bisa bertemu di lain waktu',
    imageName: ImageName.SUCCESS_REDEEM_VOUCHER,
  },
  stampExchange: {
    about: 'Domvela Stamp Rewards',
    title: 'Berhasil',
    message: 'Penukaran Stamp berhasil',
    imageName: ImageName.SUCCESS_CHANGE_EMAIL,
    onwards: {
      text: 'Lihat Keranjang',
      route: 'CartPage',
      track: () => trackMixpanel(eventType.LANJUT_KE_KERANJANG, { 'Product Digital Stamp': true }),
    },
  },
};

const defaultOutcome: Outcome = { title: 'Selamat', imageName: ImageName.SUCCESS_CHANGE_EMAIL };

/** The flow that is running when the code screen opens, and what the screen says about it. */
export function flowAtOpening({ otp, user }: Pick<RootState, 'otp' | 'user'>) {
  const { dataChoices, dataTemp, generateData } = otp;
  const purpose = purposeOf(otp);
  const outcome = purpose ? outcomes[purpose] : defaultOutcome;
  const amount = hasField(dataTemp, 'nominal') && dataTemp.nominal;
  const sentTo = otp.sentTo || (purpose ? targetOf(purpose, user.user) : '');
  return {
    flow: { dataChoices, dataTemp, generateData, sentTo },
    purpose,
    outcome: amount ? { ...outcome, about: `Voucher ${rupiah(amount)}` } : outcome,
  };
}
