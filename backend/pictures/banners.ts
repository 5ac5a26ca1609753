/** The headlines of the shop's banners, by the name that their paths use. */
export const banners: Record<
  string,
  { title: string; text: string; ground: string; things: [kind: string, color: string][] }
> = {
  'ruang-tamu': {
    title: 'Ruang tamu baru',
    text: 'Sofa pilihan hemat hingga 40%',
    ground: '#193E6D',
    things: [['sofa-3', '#f4b930']],
  },
  'kamar-tidur': {
    title: 'Tidur lebih nyenyak',
    text: 'Ranjang dan kasur mulai Rp 999 ribu',
    ground: '#E8EFF7',
    things: [['bed', '#7493AA']],
  },
  'ruang-makan': {
    title: 'Makan bersama',
    text: 'Set meja makan untuk keluarga',
    ground: '#F6E3C5',
    things: [
      ['dining-table', '#C99A68'],
      ['dining-chair', '#dd4a35'],
    ],
  },
  'ruang-kerja': {
    title: 'Kerja dari rumah',
    text: 'Meja dan kursi kerja hemat 25%',
    ground: '#DDEBE3',
    things: [
      ['desk', '#E3D3B8'],
      ['office-chair', '#3F6FA5'],
    ],
  },
  dapur: {
    title: 'Dapur ceria',
    text: 'Peralatan masak beli 1 gratis 1',
    ground: '#F9DFD9',
    things: [
      ['pot', '#dd4a35'],
      ['pan', '#4A5462'],
    ],
  },
  'flash-sale': {
    title: 'Flash Sale',
    text: 'Setiap hari, stok terbatas',
    ground: '#dd4a35',
    things: [['armchair', '#f4b930']],
  },
  'gratis-ongkir': {
    title: 'Gratis ongkir',
    text: 'Jabodetabek tanpa minimum belanja',
    ground: '#008ED1',
    things: [['storage-box', '#f4b930']],
  },
  'akhir-tahun': {
    title: 'Promo akhir tahun',
    text: 'Hemat hingga 70% sampai 31 Desember',
    ground: '#193E6D',
    things: [
      ['floor-lamp', '#f4b930'],
      ['armchair', '#dd4a35'],
    ],
  },
  member: {
    title: 'Jadi member',
    text: 'Kumpulkan poin di setiap belanja',
    ground: '#F8E7BC',
    things: [['plant', '#193E6D']],
  },
  penyimpanan: {
    title: 'Rumah lebih rapi',
    text: 'Rak dan kotak simpan mulai Rp 49 ribu',
    ground: '#E8EFF7',
    things: [
      ['shelf', '#C99A68'],
      ['storage-box', '#8dbba3'],
    ],
  },
};
