export interface Banner {
  title: string;
  text: string;
  background: string;
  things: [kind: string, color: string][];
}

/** The content of the shop's banners, by the name in their paths. */
const promotions: Record<string, Banner> = {
  'ruang-tamu': {
    title: 'Ruang tamu baru',
    text: 'Sofa pilihan hemat hingga 40%',
    background: '#193E6D',
    things: [
      ['sofa-3', '#F4B930'],
      ['plant', '#F1EDE4'],
    ],
  },
  'kamar-tidur': {
    title: 'Tidur lebih nyenyak',
    text: 'Ranjang dan kasur mulai Rp 999 ribu',
    background: '#E8EFF7',
    things: [
      ['bed', '#7493AA'],
      ['plant', '#DD4A35'],
    ],
  },
  'ruang-makan': {
    title: 'Makan bersama',
    text: 'Set meja makan untuk keluarga',
    background: '#F6E3C5',
    things: [
      ['dining-chair', '#DD4A35'],
      ['dining-table', '#C99A68'],
      ['dining-chair', '#7FA68F'],
    ],
  },
  'ruang-kerja': {
    title: 'Kerja dari rumah',
    text: 'Meja dan kursi kerja hemat 25%',
    background: '#DDEBE3',
    things: [
      ['desk', '#C99A68'],
      ['office-chair', '#3F6FA5'],
    ],
  },
  dapur: {
    title: 'Dapur ceria',
    text: 'Peralatan masak beli 1 gratis 1',
    background: '#F9DFD9',
    things: [
      ['blender', '#3F6FA5'],
      ['pot', '#DD4A35'],
      ['pan', '#F4B930'],
    ],
  },
  'flash-sale': {
    title: 'Flash Sale',
    text: 'Setiap hari, stok terbatas',
    background: '#dd4a35',
    things: [
      ['floor-lamp', '#F1EDE4'],
      ['armchair', '#F4B930'],
      ['plant', '#193E6D'],
    ],
  },
  'gratis-ongkir': {
    title: 'Gratis ongkir',
    text: 'Jabodetabek tanpa minimum belanja',
    background: '#008ED1',
    things: [
      ['storage-box', '#F4B930'],
      ['basket', '#DD4A35'],
    ],
  },
  'akhir-tahun': {
    title: 'Promo akhir tahun',
    text: 'Hemat hingga 70% sampai 31 Desember',
    background: '#193E6D',
    things: [
      ['floor-lamp', '#F4B930'],
      ['armchair', '#DD4A35'],
      ['plant', '#F1EDE4'],
    ],
  },
  member: {
    title: 'Jadi member',
    text: 'Kumpulkan poin di setiap belanja',
    background: '#F8E7BC',
    things: [
      ['armchair', '#3F6FA5'],
      ['plant', '#DD4A35'],
    ],
  },
  partner: {
    title: 'Poin di semua partner',
    text: 'Satu poin untuk enam toko',
    background: '#DDEBE3',
    things: [
      ['armchair', '#DD4A35'],
      ['tv-cabinet', '#C99A68'],
    ],
  },
  elektronik: {
    title: 'Domvela Electronic',
    text: 'Bergaransi resmi, siap pakai',
    background: '#DDE7F0',
    things: [
      ['tv-cabinet', '#C99A68'],
      ['vacuum', '#DD4A35'],
    ],
  },
  penyimpanan: {
    title: 'Rumah lebih rapi',
    text: 'Rak dan kotak simpan mulai Rp 49 ribu',
    background: '#E8EFF7',
    things: [
      ['shelf', '#C99A68'],
      ['storage-box', '#8DBBA3'],
      ['basket', '#3F6FA5'],
    ],
  },
  'gaya-alami': {
    title: 'Gaya alami',
    text: 'Kayu, rotan, dan warna bumi',
    background: '#EFE3D2',
    things: [
      ['dining-table', '#C99A68'],
      ['basket', '#E3D3B8'],
      ['plant', '#7FA68F'],
    ],
  },
  'gaya-ceria': {
    title: 'Gaya ceria',
    text: 'Warna cerah untuk hari yang cerah',
    background: '#FBE7B5',
    things: [
      ['armchair', '#D2533F'],
      ['floor-lamp', '#3F6FA5'],
    ],
  },
  'gaya-tenang': {
    title: 'Gaya tenang',
    text: 'Garis lembut, warna sejuk',
    background: '#DDE7F0',
    things: [
      ['sofa-3', '#7493AA'],
      ['floor-lamp', '#F1EDE4'],
    ],
  },
  'gaya-ringkas': {
    title: 'Gaya ringkas',
    text: 'Pas untuk apartemen dan kamar kos',
    background: '#E3EDE4',
    things: [
      ['shelf', '#C99A68'],
      ['storage-box', '#7FA68F'],
      ['desk', '#F1EDE4'],
    ],
  },
};

const articles: [name: string, title: string, text: string][] = [
  ['ruang-tamu', 'Ruang tamu kecil', 'Terasa dua kali lebih luas'],
  ['kamar-tidur', 'Kasur yang tepat', 'Cara memilih dalam 10 menit'],
  ['ruang-kerja', 'Kerja tanpa pegal', 'Meja, kursi, dan layar yang pas'],
  ['dapur', 'Dapur rapi', 'Selesai dalam satu hari'],
  ['ruang-makan', 'Makan berdelapan', 'Satu meja, satu bangku panjang'],
  ['penyimpanan', 'Kotak serbaguna', 'Semua punya tempat'],
];

/** The banner of an article shows the same things as that of its room. */
export const banners: Record<string, Banner> = {
  ...promotions,
  ...Object.fromEntries(
    articles.map(([name, title, text]) => [
      `artikel-${name}`,
      { background: '#E8EFF7', things: [], ...promotions[name], title, text },
    ]),
  ),
};
