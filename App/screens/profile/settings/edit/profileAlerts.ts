const asking = (contact: string) =>
  `Untuk mengubah ${contact},\nAnda harus melakukan verifikasi OTP\n\nAnda yakin ingin melanjutkan?`;

const UNVERIFIED = 'Anda belum melakukan verifikasi data. Silakan verifikasi terlebih dulu';

/** What the profile form asks or tells in its alert. */
export const alertTitles = {
  changeEmail: asking('Email'),
  changePhone: asking('nomor HP'),
  verifyEmail: UNVERIFIED,
  verifyPhone: UNVERIFIED,
  emailSent:
    'Berhasil mengirimkan verifikasi ke email Anda.\nMohon refresh halaman ini setelah berhasil verifikasi via email.',
  codeSent: 'Berhasil mengirimkan verifikasi ke ponsel Anda.',
  save: 'Apakah Data Baru Anda Sudah Benar?',
};

export type ProfileAlert = keyof typeof alertTitles;
