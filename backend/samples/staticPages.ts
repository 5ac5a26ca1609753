import type { StaticPage } from '@/types/content';

/** Pages of the mobile site that the app shows as they are. */
export const staticPages: StaticPage[] = [
  {
    title: 'Syarat & Ketentuan',
    url_key: 'terms-conditions',
    content:
      '<p>Dengan memakai aplikasi ini Anda menyetujui ketentuan berikut.</p><ol><li>Harga dan persediaan dapat berubah sewaktu-waktu.</li><li>Pesanan diproses setelah pembayaran diterima.</li><li>Satu akun untuk satu orang.</li></ol>',
  },
  {
    title: 'Kebijakan Privasi',
    url_key: 'privacy-policy',
    content:
      '<p>Kami menyimpan data yang diperlukan untuk mengantar pesanan dan tidak menjualnya kepada siapa pun.</p><p>Anda dapat meminta data Anda dihapus kapan saja.</p>',
  },
  {
    title: 'Pengembalian Barang',
    url_key: 'faq-pengembalian',
    content:
      '<h2>Berapa lama saya dapat mengembalikan barang?</h2><p>7 hari sejak barang diterima, dalam kemasan aslinya.</p><h2>Kapan uang saya kembali?</h2><p>Paling lama 7 hari kerja setelah barang kami periksa.</p>',
  },
  {
    title: 'Syarat & Ketentuan Member Orv',
    url_key: 'membership-terms-and-condition',
    content:
      '<ol><li>Keanggotaan berlaku untuk satu orang.</li><li>Passkey dikirim ke nomor HP yang terdaftar.</li><li>Poin berlaku satu tahun.</li></ol>',
  },
  {
    title: 'Petunjuk Pembayaran',
    url_key: 'payment',
    content:
      '<h2>Virtual account</h2><ol><li>Buka aplikasi bank Anda dan pilih Transfer, lalu Virtual Account.</li><li>Masukkan nomor virtual account dari halaman pesanan.</li><li>Periksa jumlahnya dan selesaikan pembayaran.</li></ol><h2>QRIS</h2><ol><li>Buka aplikasi dompet digital atau bank Anda dan pilih Pindai.</li><li>Arahkan kamera ke kode di halaman pesanan.</li></ol>',
  },
  {
    title: 'Tentang Domvela',
    url_key: 'about-us',
    content: '<p>Perabot yang baik untuk setiap rumah di Indonesia.</p>',
  },
  {
    title: 'Clean & Care',
    url_key: 'clean-n-care',
    content:
      '<p>Pilih layanan, tanggal, dan alamat Anda; teknisi kami datang dengan semua peralatannya.</p>',
  },
  {
    title: 'Domvela Custom Furniture',
    url_key: 'custom-furniture',
    content:
      '<p>Ceritakan ruangan Anda kepada desainer kami. Konsultasi pertama gratis, di toko atau di rumah.</p>',
  },
  {
    title: 'Pravo',
    url_key: 'pravo',
    content: '<p>Tas dan aksesori untuk setiap hari.</p>',
  },
];

/** The page with this path, or with the beginning of it: "pravo/tas" opens "pravo". */
export function findStaticPage(key: string): StaticPage | undefined {
  const path = key.replace(/^\/+|\.html$/g, '');
  return staticPages.find(({ url_key }) => path === url_key || path.startsWith(`${url_key}/`));
}
