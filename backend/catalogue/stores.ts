import type { StoreLocation, StoreNewRetailData } from '@/types/store';

type Row = [code: string, name: string, city: string, address: string, position: string];

const rows: Row[] = [
  [
    'H101',
    'Domvela Kelapa Gading',
    'Jakarta Utara',
    'Jl. Boulevard Raya No. 12, Kec. Kelapa Gading',
    '-6.1577,106.9086',
  ],
  [
    'H102',
    'Domvela Puri Kembangan',
    'Jakarta Barat',
    'Jl. Puri Agung No. 1, Kec. Kembangan',
    '-6.1880,106.7340',
  ],
  [
    'H123',
    'Domvela Toko Utara',
    'Jakarta Utara',
    'Jl. Pluit Karang No. 8, Kec. Penjaringan',
    '-6.1180,106.7900',
  ],
  [
    'H104',
    'Domvela Kuningan',
    'Jakarta Selatan',
    'Jl. Prof. Satrio No. 20, Kec. Setiabudi',
    '-6.2240,106.8260',
  ],
  [
    'H300',
    'Domvela Kantor Pusat',
    'Jakarta Barat',
    'Jl. Meruya Ilir No. 9, Kec. Kembangan',
    '-6.2010,106.7450',
  ],
  [
    'J201',
    'Domvela Fatmawati',
    'Jakarta Selatan',
    'Jl. Fatmawati No. 45, Kec. Cilandak',
    '-6.2920,106.7970',
  ],
  [
    'J202',
    'Domvela Bintaro',
    'Tangerang Selatan',
    'Jl. Bintaro Utama Sektor 7, Kec. Pondok Aren',
    '-6.2740,106.7200',
  ],
  [
    'J203',
    'Domvela Bekasi Barat',
    'Bekasi',
    'Jl. Ahmad Yani No. 3, Kec. Bekasi Selatan',
    '-6.2490,106.9920',
  ],
  [
    'J204',
    'Domvela Serpong',
    'Tangerang',
    'Jl. Raya Serpong No. 77, Kec. Serpong',
    '-6.2430,106.6280',
  ],
  ['J205', 'Domvela Depok', 'Depok', 'Jl. Margonda Raya No. 150, Kec. Beji', '-6.3730,106.8330'],
  [
    'J206',
    'Domvela Cibubur',
    'Jakarta Timur',
    'Jl. Alternatif Cibubur No. 21, Kec. Ciracas',
    '-6.3680,106.8940',
  ],
  [
    'A110',
    'Orv Alam Sutera',
    'Tangerang',
    'Jl. Jalur Sutera No. 5, Kec. Pinang',
    '-6.2220,106.6520',
  ],
];

/** The stores as the check-in and the lists of nearby stores know them. */
export const stores: (StoreLocation & StoreNewRetailData)[] = rows.map(
  ([store_code, name, city, address, geolocation], index) => ({
    store_code,
    name,
    store_name: name,
    city,
    address,
    geolocation,
    phone: `0215550${String(100 + index)}`,
    opening_hours: '10:00 - 22:00',
  }),
);
