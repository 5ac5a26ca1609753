/** The shop's promotions: each has a banner, a page of its own and a list of products. */
export interface Promo {
  key: string;
  /** The name of its banner picture. */
  banner: string;
  title: string;
  text: string;
  list: string;
  voucher?: string;
}

export const promos: Promo[] = [
  {
    key: 'akhir-tahun',
    banner: 'akhir-tahun',
    title: 'Promo Akhir Tahun',
    text: 'Rumah baru untuk tahun baru: potongan hingga 70% untuk furnitur, dekorasi, dan peralatan dapur.',
    list: 'best-deal.html',
    voucher: 'TAHUNBARU',
  },
  {
    key: 'flash-sale',
    banner: 'flash-sale',
    title: 'Flash Sale',
    text: 'Harga yang hanya berlaku hari ini. Siapa cepat, dia dapat.',
    list: 'flash-sale.html',
  },
  {
    key: 'gratis-ongkir',
    banner: 'gratis-ongkir',
    title: 'Gratis Ongkir',
    text: 'Kami antar sampai depan pintu di Jabodetabek tanpa minimum belanja.',
    list: 'gratis-ongkir.html',
  },
  {
    key: 'rumah-rapi',
    banner: 'penyimpanan',
    title: 'Rumah Lebih Rapi',
    text: 'Rak, kotak, dan keranjang untuk semua yang belum punya tempat.',
    list: 'penyimpanan.html',
  },
  {
    key: 'kerja-dari-rumah',
    banner: 'ruang-kerja',
    title: 'Kerja dari Rumah',
    text: 'Meja yang pas, kursi yang menopang punggung, lampu yang ramah di mata.',
    list: 'furniture/ruang-kerja.html',
    voucher: 'KERJA25',
  },
  {
    key: 'tidur-nyenyak',
    banner: 'kamar-tidur',
    title: 'Tidur Lebih Nyenyak',
    text: 'Kasur, bantal, dan selimut yang membuat Anda bangun segar.',
    list: 'furniture/kamar-tidur.html',
  },
  {
    key: 'dapur-ceria',
    banner: 'dapur',
    title: 'Dapur Ceria',
    text: 'Beli 1 gratis 1 untuk panci, wajan, dan alat makan pilihan.',
    list: 'dapur.html',
  },
  {
    key: 'makan-bersama',
    banner: 'ruang-makan',
    title: 'Makan Bersama',
    text: 'Meja dan kursi makan untuk empat sampai delapan orang.',
    list: 'furniture/ruang-makan.html',
  },
  {
    key: 'jadi-member',
    banner: 'member',
    title: 'Jadi Member',
    text: 'Setiap belanja mengumpulkan poin yang dapat ditukar dengan voucher.',
    list: 'best-deal.html',
  },
  {
    key: 'marketplace-mondavers',
    banner: 'member',
    title: 'Selamat Datang',
    text: 'Terima kasih telah berbelanja {brand} di {marketplace}. Voucher belanja menanti Anda di sini.',
    list: 'best-deal.html',
    voucher: 'SELAMATDATANG',
  },
  {
    key: 'marketplace-non-mondavers',
    banner: 'member',
    title: 'Selamat Datang',
    text: 'Terima kasih telah berbelanja {brand} di {marketplace}. Daftar dan dapatkan voucher belanja.',
    list: 'best-deal.html',
    voucher: 'SELAMATDATANG',
  },
  {
    key: 'voucher-pdp',
    banner: 'akhir-tahun',
    title: 'Syarat & Ketentuan Voucher',
    text: '<ol><li>Masukkan kode saat membayar.</li><li>Satu voucher untuk satu transaksi.</li><li>Berlaku selama kuota tersedia.</li></ol>',
    list: 'best-deal.html',
  },
  {
    key: 'promopartner',
    banner: 'partner',
    title: 'Promo Partner',
    text: 'Kumpulkan dan gunakan poin Anda juga di toko para partner Domvela.',
    list: 'best-deal.html',
  },
  {
    key: 'klom',
    banner: 'ruang-tamu',
    title: 'Klom',
    text: 'Furnitur modular untuk ruang yang tumbuh bersama Anda.',
    list: 'furniture.html',
  },
  {
    key: 'corven',
    banner: 'dapur',
    title: 'Corven',
    text: 'Peralatan dapur yang tahan dipakai bertahun-tahun.',
    list: 'dapur.html',
  },
  {
    key: 'domvela-electronics',
    banner: 'elektronik',
    title: 'Domvela Electronic',
    text: 'Peralatan elektronik bergaransi resmi untuk setiap ruangan.',
    list: 'elektronik.html',
  },
];

/** The articles that the page of articles links to. */
export const articles: Promo[] = [
  {
    key: 'menata-ruang-tamu-kecil',
    banner: 'artikel-ruang-tamu',
    title: 'Menata Ruang Tamu Kecil',
    text: '<p>Pilih sofa dua dudukan, satu karpet terang, dan satu lampu lantai. Biarkan satu dinding kosong: ruang terasa dua kali lebih luas.</p>',
    list: 'furniture/ruang-tamu.html',
  },
  {
    key: 'memilih-kasur-yang-tepat',
    banner: 'artikel-kamar-tidur',
    title: 'Memilih Kasur yang Tepat',
    text: '<p>Berbaringlah miring selama sepuluh menit. Punggung harus tetap lurus; bahu boleh tenggelam sedikit.</p>',
    list: 'furniture/kasur.html',
  },
  {
    key: 'meja-kerja-tanpa-pegal',
    banner: 'artikel-ruang-kerja',
    title: 'Meja Kerja Tanpa Pegal',
    text: '<p>Siku setinggi meja, layar setinggi mata, kaki rata di lantai. Selebihnya urusan kopi.</p>',
    list: 'furniture/ruang-kerja.html',
  },
  {
    key: 'dapur-rapi-dalam-sehari',
    banner: 'artikel-dapur',
    title: 'Dapur Rapi dalam Sehari',
    text: '<p>Keluarkan semuanya, simpan yang dipakai minggu ini di depan, sisanya di kotak berlabel.</p>',
    list: 'dapur.html',
  },
  {
    key: 'makan-malam-untuk-delapan',
    banner: 'artikel-ruang-makan',
    title: 'Makan Malam untuk Delapan',
    text: '<p>Meja 160 cm cukup untuk enam orang; bangku panjang di satu sisi membuatnya cukup untuk delapan.</p>',
    list: 'furniture/ruang-makan.html',
  },
  {
    key: 'kotak-simpan-serbaguna',
    banner: 'artikel-penyimpanan',
    title: 'Kotak Simpan Serbaguna',
    text: '<p>Kotak transparan untuk gudang, keranjang anyam untuk ruang keluarga.</p>',
    list: 'penyimpanan/kotak-simpan.html',
  },
];

export const findPromo = (key: string): Promo | undefined =>
  [...promos, ...articles].find(
    (promo) => promo.key === key.replace(/^.*promopage\/|^\/+|\.html$/g, ''),
  );
