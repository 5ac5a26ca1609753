import type { City, Kecamatan, Province } from '@/types/region';

type District = [id: string, name: string, code: string, geolocation: string];

const regions: [
  id: string,
  name: string,
  cities: [id: string, name: string, districts: District[]][],
][] = [
  [
    '490',
    'DKI JAKARTA',
    [
      [
        '573',
        'KOTA. JAKARTA BARAT',
        [
          ['7004', 'KEMBANGAN', 'CGK10104KEMBANGAN', '-6.18,106.74'],
          ['7005', 'KEBON JERUK', 'CGK10105KEBONJERUK', '-6.19,106.77'],
          ['7006', 'PALMERAH', 'CGK10106PALMERAH', '-6.20,106.79'],
          ['7007', 'CENGKARENG', 'CGK10107CENGKARENG', '-6.15,106.73'],
          ['7008', 'GROGOL PETAMBURAN', 'CGK10108GROGOLPETAMBURAN', '-6.16,106.79'],
          ['7009', 'KALIDERES', 'CGK10109KALIDERES', '-6.14,106.70'],
        ],
      ],
      [
        '574',
        'KOTA. JAKARTA SELATAN',
        [
          ['7011', 'CILANDAK', 'CGK10201CILANDAK', '-6.29,106.79'],
          ['7012', 'SETIABUDI', 'CGK10202SETIABUDI', '-6.22,106.83'],
          ['7013', 'TEBET', 'CGK10203TEBET', '-6.23,106.85'],
          ['7014', 'KEBAYORAN BARU', 'CGK10204KEBAYORANBARU', '-6.24,106.80'],
          ['7015', 'PASAR MINGGU', 'CGK10205PASARMINGGU', '-6.29,106.83'],
        ],
      ],
      [
        '575',
        'KOTA. JAKARTA UTARA',
        [
          ['7021', 'KELAPA GADING', 'CGK10301KELAPAGADING', '-6.16,106.90'],
          ['7022', 'PENJARINGAN', 'CGK10302PENJARINGAN', '-6.12,106.79'],
        ],
      ],
      [
        '576',
        'KOTA. JAKARTA TIMUR',
        [
          ['7031', 'CAKUNG', 'CGK10401CAKUNG', '-6.18,106.94'],
          ['7032', 'CIRACAS', 'CGK10402CIRACAS', '-6.33,106.88'],
          ['7033', 'DUREN SAWIT', 'CGK10403DURENSAWIT', '-6.23,106.91'],
        ],
      ],
      [
        '577',
        'KOTA. JAKARTA PUSAT',
        [
          ['7041', 'MENTENG', 'CGK10501MENTENG', '-6.20,106.83'],
          ['7042', 'TANAH ABANG', 'CGK10502TANAHABANG', '-6.21,106.81'],
          ['7043', 'KEMAYORAN', 'CGK10503KEMAYORAN', '-6.16,106.86'],
        ],
      ],
    ],
  ],
  [
    '491',
    'BANTEN',
    [
      [
        '581',
        'KOTA. TANGERANG',
        [
          ['7101', 'CIPONDOH', 'TNG10101CIPONDOH', '-6.19,106.67'],
          ['7102', 'PINANG', 'TNG10102PINANG', '-6.22,106.65'],
        ],
      ],
      [
        '582',
        'KOTA. TANGERANG SELATAN',
        [
          ['7111', 'SERPONG', 'TNG10201SERPONG', '-6.31,106.66'],
          ['7112', 'PONDOK AREN', 'TNG10202PONDOKAREN', '-6.27,106.71'],
        ],
      ],
    ],
  ],
  [
    '492',
    'JAWA BARAT',
    [
      [
        '591',
        'KOTA. BEKASI',
        [
          ['7201', 'BEKASI SELATAN', 'BKI10101BEKASISELATAN', '-6.25,106.99'],
          ['7202', 'JATIASIH', 'BKI10102JATIASIH', '-6.30,106.96'],
        ],
      ],
      [
        '592',
        'KOTA. DEPOK',
        [
          ['7211', 'BEJI', 'DPK10101BEJI', '-6.37,106.82'],
          ['7212', 'CIMANGGIS', 'DPK10102CIMANGGIS', '-6.36,106.86'],
        ],
      ],
      [
        '594',
        'KOTA. BOGOR',
        [
          ['7231', 'BOGOR TENGAH', 'BGR10101BOGORTENGAH', '-6.59,106.79'],
          ['7232', 'BOGOR UTARA', 'BGR10102BOGORUTARA', '-6.57,106.80'],
        ],
      ],
      [
        '593',
        'KOTA. BANDUNG',
        [
          ['7221', 'COBLONG', 'BDO10101COBLONG', '-6.88,107.62'],
          ['7222', 'LENGKONG', 'BDO10102LENGKONG', '-6.93,107.62'],
        ],
      ],
    ],
  ],
  [
    '493',
    'JAWA TIMUR',
    [
      [
        '601',
        'KOTA. SURABAYA',
        [
          ['7301', 'GUBENG', 'SUB10101GUBENG', '-7.28,112.75'],
          ['7302', 'WONOKROMO', 'SUB10102WONOKROMO', '-7.30,112.74'],
        ],
      ],
    ],
  ],
  [
    '494',
    'BALI',
    [
      [
        '611',
        'KOTA. DENPASAR',
        [['7401', 'DENPASAR SELATAN', 'DPS10101DENPASARSELATAN', '-8.69,115.22']],
      ],
    ],
  ],
];

export const provinces: Province[] = regions.map(([province_id, province_name]) => ({
  province_id,
  province_name,
}));

export const citiesOf = (provinceId: string): City[] =>
  (regions.find(([id]) => id === provinceId)?.[2] ?? []).map(([city_id, city_name]) => ({
    city_id,
    city_name,
  }));

const allCities = regions.flatMap(([, , cities]) => cities);

export const kecamatanOf = (cityId: string): Kecamatan[] =>
  (allCities.find(([id]) => id === cityId)?.[2] ?? []).map(
    ([kecamatan_id, kecamatan_name, kecamatan_code, geolocation]) => ({
      kecamatan_id,
      kecamatan_name,
      kecamatan_code,
      geolocation,
    }),
  );

/** A district by its id or its code: requests name it either way. */
export const findKecamatan = (idOrCode: string): Kecamatan | undefined =>
  allCities
    .flatMap(([cityId]) => kecamatanOf(cityId))
    .find((each) => each.kecamatan_id === idOrCode || each.kecamatan_code === idOrCode);
