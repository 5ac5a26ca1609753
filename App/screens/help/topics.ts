import AppConfig from '@/config/AppConfig';

/** A subject of the frequent questions; its text is HTML. */
export interface FaqTopic {
  title: string;
  content: string;
}

const question = (text: string, answer: string) => `<p><b>${text}</b></p>${answer}`;

const delivery = [
  question(
    'Apakah barang yang saya beli diantar, dan berapa lama?',
    `<p>Ya. Layanan yang tersedia untuk alamat Anda tampil di halaman produk:</p>
<ol>
<li><b>Reguler:</b> 2 sampai 5 hari kerja di Jabodetabek, 4 sampai 14 hari kerja di daerah lain.*</li>
<li><b>Instant:</b> tiba di hari yang sama, dari toko terdekat yang memiliki stok.**</li>
</ol>`,
  ),
  question(
    'Berapa biaya pengiriman dan pemasangan?',
    `<p>Biaya pengiriman bergantung pada alamat, ukuran, dan berat barang, dan tampil sebelum Anda membayar. Produk bertanda "Termasuk pemasangan" dirakit tanpa biaya tambahan.</p>
<p>* Dihitung sejak pembayaran diterima.<br>** Bergantung pada jam pemesanan dan jarak dari toko.</p>`,
  ),
];

const membership = [
  question(
    'Berapa lama keanggotaan saya berlaku?',
    '<p>Tanyakan masa berlaku keanggotaan Anda lewat tombol Chat Dengan Domvela.</p>',
  ),
  question(
    'Apa saja keuntungan menjadi member?',
    `<ul>
<li><b>Poin</b> dari setiap pembelian, di toko maupun di aplikasi.</li>
<li><b>Harga khusus</b> untuk produk bertanda harga member.</li>
<li><b>Voucher</b> yang dapat ditukar dengan poin.</li>
</ul>`,
  ),
  question(
    'Bagaimana cara mendapatkan poin?',
    '<p>Tunjukkan kode QR member Anda di kasir, atau masuk ke akun Anda sebelum berbelanja di aplikasi. Poin masuk setelah pembelian selesai.</p>',
  ),
  question(
    'Kapan poin saya hangus?',
    '<p>Tanggal hangus poin terdekat tampil di halaman Profile. Pakailah poin sebelum tanggal itu.</p>',
  ),
  question(
    'Berapa lama e-voucher berlaku?',
    '<p>Setiap voucher memiliki masa berlaku sendiri, yang tertulis pada voucher di halaman Voucher Saya. Voucher yang lewat masa berlakunya tidak dapat diganti.</p>',
  ),
  question(
    'Bagaimana menjaga keamanan akun saya?',
    '<p>Jangan berikan password Anda kepada siapa pun, dan gantilah secara berkala di menu Keamanan Akun.</p>',
  ),
  question(
    'Ada yang meminta kode OTP saya. Apa yang harus saya lakukan?',
    '<p>Jangan berikan. Petugas Domvela tidak pernah meminta kode OTP atau passkey Anda.</p>',
  ),
  question(
    'Bagaimana menukar poin di aplikasi?',
    '<p>Buka Poin di halaman Profile, pilih voucher yang Anda inginkan, lalu masukkan kode verifikasi yang kami kirim. Voucher langsung tersimpan di Voucher Saya.</p>',
  ),
  question(
    'Apakah belanja di aplikasi juga mendapat poin?',
    '<p>Ya, selama kartu member Anda sudah terhubung dengan akun di aplikasi.</p>',
  ),
  question(
    'Metode pembayaran apa saja yang tersedia?',
    `<ul>
<li>Kartu kredit dan kartu debit</li>
<li>Virtual account</li>
<li>QRIS dan dompet digital</li>
<li>Cicilan</li>
</ul>`,
  ),
  question(
    'Di mana saya dapat membaca ketentuan lengkapnya?',
    `<p>Di halaman <a href="${AppConfig.urlTnc}">Syarat dan Ketentuan</a> Domvela.</p>`,
  ),
];

const returns = [
  question(
    'Bagaimana cara menukar atau mengembalikan barang?',
    `<p>Syarat pengembalian:</p>
<ol>
<li>Diajukan paling lambat 7 hari setelah barang diterima.</li>
<li>Barang lengkap, yaitu:
<ul>
<li>dalam kemasan aslinya;</li>
<li>dengan semua aksesori, buku petunjuk, dan kartu garansi.</li>
</ul></li>
<li>Barang belum dipakai, kecuali rusak saat diterima.</li>
</ol>
<p>Syarat penukaran:</p>
<ol>
<li>Barang rusak, tidak lengkap, atau tidak sesuai pesanan.</li>
<li>Barang pengganti masih tersedia. Lihat <a href="${AppConfig.urlTnc}#penukaran">ketentuan penukaran</a>.</li>
</ol>
<p>Syarat pengembalian dana:</p>
<ol>
<li>Barang sudah kami terima dan periksa.</li>
<li>Dana kembali dalam bentuk voucher, yang dapat dipakai berbelanja atau dicairkan ke rekening Anda. Lihat <a href="${AppConfig.urlTnc}#pengembalian-dana">ketentuan pengembalian dana</a>.</li>
</ol>
<p>Langkah-langkahnya:</p>
<ol>
<li>Buka pesanan Anda di menu Order, lalu ajukan pengembalian.</li>
<li>Pilih barang, dan untuk setiap barang:
<ol>
<li>pilih alasannya;</li>
<li>tambahkan foto yang memperlihatkan:
<ul>
<li>barang dan kemasannya;</li>
<li>bagian yang rusak, jika ada.</li>
</ul></li>
</ol></li>
<li>Pilih cara pengembalian dan periksa ringkasannya.</li>
<li>Ikuti prosesnya dari halaman pesanan. Selengkapnya ada di <a href="${AppConfig.urlTnc}#pengembalian">ketentuan pengembalian</a>.</li>
</ol>`,
  ),
];

export const topics: FaqTopic[] = [
  { title: 'Pengiriman dan Instalasi', content: delivery.join('') },
  { title: 'DOMVELA Rewards Member', content: membership.join('') },
  { title: 'Pengembalian Produk', content: returns.join('') },
];
