import { isPassword } from '../../../backend/password.ts';
import { accountsOf, BUDI, emailOfRina, paidPieces, piecesInCarts, RINA } from './held.mjs';
import { pay } from './pay.mjs';

/** The message with a code takes a while. */
const CODE_MS = 10_000;
const codeStep = { afterMs: CODE_MS, type: { 'Kode OTP': '123456' } };

const SURE = /Anda yakin ingin melanjutkan/;
const newEmail = {
  type: { 'Email Baru': 'baru@example.test' },
  typo: { 'Email Baru': 'bau@example.test' },
};

const SOFA = 'Kayura Alva Sofa 3 Dudukan';
const TABLE = 'Lintang Fajar Meja Tamu';
const fromProductToCart = [
  { tap: 'Tambah ke keranjang' },
  { see: 'Pilih Metode', tap: 'Pilih' },
  { tap: 'Lihat Keranjang' },
];
/** One piece is paid, though a shopper who went back may have put another one into the cart. */
const fromProductToPayment = (product) => [
  ...fromProductToCart,
  { type: { [`Jumlah barang ${product}`]: '1' }, tap: 'Bayar' },
  { see: 'Pembayaran', act: pay },
];

/**
 * What shoppers do. Guests begin at the sign-in, all others at the home tab, signed in as Rina.
 *
 * Each step says what has to be on the screen, and what the shopper does there:
 *
 * - `see`: a text, field or button that tells this screen from others
 * - `open`: a route of `App/main/routes.ts` that opens from the tabs
 * - `afterMs`: how long the shopper has to wait first
 * - `first`: buttons to tap before all else, except those that are gone or chosen already
 * - `type`: fields, and what to type into them. `typo` has what one of the detours types there first;
 *   the flow must be able to go on after it
 * - `tap`: the button to tap then
 * - `act`: a function for anything else; it gets the phone (`scripts/nodePhone/startPhone.mjs`)
 *
 * The shopper always does the last step that fits the screen, and goes back if none does: so they
 * finish a flow wherever a detour has led them. The last step makes the change. The walk ends once
 * `read`, which gets the data of the back end, returns `result`; a minute later it still has to.
 *
 * A flow that `isNeverInstead` doesn't take the place of one that was given up: it would also pay for
 * what that has put into the cart, or delete its data.
 */
export const flows = {
  'signing up': {
    isForGuests: true,
    steps: [
      { tap: 'Daftar sekarang' },
      {
        type: {
          'Nama lengkap': 'Putu',
          Email: 'putu@example.test',
          '0812…': '081300001111',
          'Minimal 8 karakter': 'rahasia123',
        },
        typo: { Email: 'puttu@example.test', '0812…': '081300001112' },
        tap: 'Daftar',
      },
      { tap: /^Kirim SMS ke/ },
      codeStep,
    ],
    read: (data) => accountsOf(data, 'Putu'),
    result: ['putu@example.test, 081300001111'],
  },
  'signing up with Google': {
    isForGuests: true,
    steps: [
      { tap: 'Daftar sekarang' },
      { tap: 'Daftar dengan Google' },
      { type: { 'Email akun Google': 'made@example.test' }, tap: 'Lanjutkan' },
      {
        type: { 'Nomor Telepon': '081300002222' },
        typo: { 'Nomor Telepon': '081300002223' },
        tap: 'Kirim',
      },
      { tap: /^Kirim SMS ke/ },
      codeStep,
    ],
    read: (data) => accountsOf(data, 'made'),
    result: ['made@example.test, 081300002222'],
  },
  'signing in with Google without a phone number': {
    isForGuests: true,
    steps: [
      { tap: 'Masuk dengan Google' },
      { type: { 'Email akun Google': 'sari@example.test' }, tap: 'Lanjutkan' },
      { tap: /^Tekan kartu/ },
      { type: { 'No. Telepon': '081300003333' }, tap: 'Lanjutkan' },
    ],
    read: (data) => accountsOf(data, 'Sari'),
    result: ['sari@example.test, 081300003333'],
  },
  'a forgotten password': {
    isForGuests: true,
    steps: [
      { tap: 'Lupa kata sandi?' },
      {
        type: { 'Email atau nomor HP': 'rina@example.test' },
        typo: { 'Email atau nomor HP': 'budi@example.test' },
        tap: 'Kirim kode',
      },
      {
        afterMs: CODE_MS,
        type: { Kode: '123456', 'Minimal 8 karakter': 'melati1950' },
        tap: 'Simpan kata sandi',
      },
    ],
    read: ({ customers }) =>
      [RINA, BUDI].map((id) => isPassword('melati1950', customers[id].password)),
    result: [true, false],
  },
  'changing the e-mail address': {
    steps: [
      { open: 'EditProfile' },
      { tap: 'Ubah Email' },
      { see: SURE, tap: 'Lanjutkan' },
      { ...newEmail, tap: 'Ganti' },
      codeStep,
    ],
    read: emailOfRina,
    result: 'baru@example.test',
  },
  'changing the e-mail address from the page for the password': {
    steps: [
      { open: 'UpdatePassword' },
      { tap: 'Ubah Email' },
      { ...newEmail, tap: 'Kirim' },
      codeStep,
    ],
    read: emailOfRina,
    result: 'baru@example.test',
  },
  'changing the phone number': {
    steps: [
      { open: 'EditProfile' },
      { tap: 'Ubah No Handphone' },
      { see: SURE, tap: 'Lanjutkan' },
      {
        type: { 'No. HP Baru': '081300004444' },
        typo: { 'No. HP Baru': '081300004445' },
        tap: 'Ganti',
      },
      codeStep,
    ],
    read: ({ customers }) => customers[RINA]?.profile.phone,
    result: '081300004444',
  },
  'closing the account': {
    steps: [
      { open: 'EditProfile' },
      { tap: 'Tutup Akun' },
      {
        see: 'Kenapa kamu ingin tutup akun?',
        first: ['Pilih di sini', 'Alasan lain', 'Pilih Alasan'],
        tap: 'Tutup Akun',
      },
      codeStep,
    ],
    read: ({ customers }) => Boolean(customers[RINA]),
    result: false,
    isNeverInstead: true,
  },
  buying: {
    steps: [{ open: 'ProductDetailPage' }, ...fromProductToPayment(SOFA)],
    read: (data) => paidPieces(data, '10000001'),
    result: 1,
    isNeverInstead: true,
  },
  'changing a quantity': {
    steps: [
      { open: 'ProductDetailPage' },
      ...fromProductToCart,
      {
        see: 'Keranjang Belanja',
        type: { [`Jumlah barang ${SOFA}`]: '3' },
        typo: { [`Jumlah barang ${SOFA}`]: '2' },
      },
    ],
    // Before the last step, there may be one.
    read: (data) => piecesInCarts(data, '10000001') === 3,
    result: true,
  },
  'cancelling an order': {
    steps: [
      { tap: 'Order' },
      { tap: 'Detail pesanan UVR260003' },
      { tap: 'Batalkan Pesanan' },
      {
        see: 'Silakan pilih alasan pembatalan Anda.',
        first: ['Berubah pikiran'],
        tap: 'Batalkan Pesanan',
      },
    ],
    read: ({ orders }) => orders.UVR260003.status,
    result: 'canceled',
  },
  'a return with photos': {
    steps: [
      { open: 'ReturnRefundPage' },
      { first: [/^Kembalikan Ruanga Elok Lampu/], tap: 'Selanjutnya' },
      {
        see: 'Alasan pengembalian',
        first: [/^Pilih alasan pengembalian/, 'Produk rusak / cacat'],
        type: { 'Detail Alasan': 'Kap lampunya retak di satu sisi' },
        tap: 'Selanjutnya',
      },
      {
        see: 'Unggah foto produk',
        first: ['keseluruhan produk', 'kerusakan produk', 'kondisi kemasan saat diterima'].flatMap(
          (part) => [`Foto ${part}`, 'Gunakan Foto'],
        ),
        tap: 'Selanjutnya',
      },
      {
        see: 'Pilih solusi pengembalian',
        first: [/^Pilih metode pengembalian/, 'Pengembalian Dana'],
        tap: 'Selanjutnya',
      },
      { see: 'Ringkasan pengembalian', tap: 'Selanjutnya' },
    ],
    read: ({ returns }) =>
      Object.values(returns)
        .filter(({ order_no }) => order_no === 'UVR260009')
        .map(({ item }) => item.images.length),
    result: [3],
  },
  'a review with a photo': {
    steps: [
      { open: 'ReviewRatingPage' },
      { tap: 'Beri Ulasan' },
      {
        first: ['5 bintang', 'Tambah foto 1', 'Gunakan Foto'],
        type: { 'Ulasan Anda': 'Empuk sekali' },
        typo: { 'Ulasan Anda': 'Empuk skali' },
        tap: 'Kirim Ulasan',
      },
    ],
    read: ({ reviews }) =>
      Object.values(reviews)
        .filter(({ description }) => /Empuk/.test(description))
        .map(({ description, review_images }) => `${description}, ${review_images.length}`),
    result: ['Empuk sekali, 1'],
  },
  'buying in a store': {
    steps: [
      { tap: 'Store Locator' },
      { tap: 'Mulai Belanja di Domvela Kelapa Gading' },
      { type: { 'Kode produk': '10002303' }, tap: 'Submit' },
      { tap: 'Scan Produk' },
      ...fromProductToPayment(TABLE),
    ],
    read: (data) => paidPieces(data, '10002303'),
    result: 1,
  },
  'redeeming points': {
    steps: [
      { open: 'PointPage' },
      { tap: 'Voucher Redeem' },
      { tap: /50\.000/ },
      { tap: 'Redeem Voucher Store' },
      { tap: 'Lanjutkan' },
      codeStep,
    ],
    read: ({ customers }) =>
      customers[RINA]?.points.reduce((sum, { jml_point }) => sum + jml_point, 0),
    result: 970,
  },
  'exchanging stamps': {
    steps: [
      { open: 'DigitalStamps' },
      { tap: 'Tukar Stamp Sekarang' },
      { first: ['10 Stamp', /Kayura Fajar/], tap: 'Lanjutkan' },
      { tap: 'Setuju' },
      codeStep,
    ],
    read: ({ customers }) => customers[RINA]?.stamps,
    result: 13,
  },
};
