import type { CategoryNode } from '@/types/category';

type Leaf = [key: string, name: string, picture: string];
type Branch = [key: string, name: string, leaves: Leaf[]];

/** Three levels: the main categories, their rooms, and the categories with the products. */
const tree: [key: string, name: string, picture: string, branches: Branch[]][] = [
  [
    'furniture',
    'Furnitur',
    'sofa-2/f0b93b',
    [
      [
        'ruang-tamu',
        'Ruang Tamu',
        [
          ['sofa', 'Sofa', 'sofa-3/3f6fa5'],
          ['kursi-santai', 'Kursi Santai', 'armchair/d2533f'],
          ['meja-tamu', 'Meja Tamu', 'coffee-table/c99a68'],
          ['kabinet-tv', 'Kabinet TV', 'tv-cabinet/c99a68'],
        ],
      ],
      [
        'kamar-tidur',
        'Kamar Tidur',
        [
          ['ranjang', 'Ranjang', 'bed/3f6fa5'],
          ['kasur', 'Kasur', 'mattress/7fa68f'],
          ['lemari', 'Lemari & Laci', 'wardrobe/c99a68'],
          ['perlengkapan-tidur', 'Perlengkapan Tidur', 'pillow/e7a9a3'],
        ],
      ],
      [
        'ruang-makan',
        'Ruang Makan',
        [
          ['meja-makan', 'Meja Makan', 'dining-table/c99a68'],
          ['kursi-makan', 'Kursi Makan', 'dining-chair/7fa68f'],
        ],
      ],
      [
        'ruang-kerja',
        'Ruang Kerja',
        [
          ['meja-kerja', 'Meja Kerja', 'desk/e3d3b8'],
          ['kursi-kantor', 'Kursi Kantor', 'office-chair/3f6fa5'],
          ['rak-buku', 'Rak Buku', 'shelf/9a6b4b'],
        ],
      ],
    ],
  ],
  [
    'dekorasi',
    'Dekorasi & Lampu',
    'floor-lamp/f0b93b',
    [
      ['pencahayaan', 'Pencahayaan', [['lampu', 'Lampu', 'pendant/3f6fa5']]],
      [
        'tekstil',
        'Tekstil',
        [
          ['karpet', 'Karpet', 'rug/7fa68f'],
          ['gorden', 'Gorden', 'curtain/e3d3b8'],
        ],
      ],
      [
        'hiasan',
        'Hiasan',
        [
          ['dekorasi-dinding', 'Dekorasi Dinding', 'clock/f0b93b'],
          ['tanaman', 'Tanaman Hias', 'plant/d2533f'],
        ],
      ],
    ],
  ],
  [
    'dapur',
    'Dapur & Makan',
    'pot/d2533f',
    [
      [
        'masak',
        'Memasak',
        [
          ['alat-masak', 'Alat Masak', 'pan/7fa68f'],
          ['elektronik-dapur', 'Elektronik Dapur', 'blender/d2533f'],
        ],
      ],
      ['saji', 'Menyajikan', [['alat-makan', 'Alat Makan', 'plates/3f6fa5']]],
    ],
  ],
  [
    'penyimpanan',
    'Rapi & Bersih',
    'storage-box/7fa68f',
    [
      [
        'simpan',
        'Penyimpanan',
        [
          ['kotak-simpan', 'Kotak & Keranjang', 'basket/e3d3b8'],
          ['laundry', 'Laundry & Kebersihan', 'trash/a9b1bc'],
        ],
      ],
      ['mandi', 'Kamar Mandi', [['kamar-mandi', 'Handuk', 'towels/e7a9a3']]],
    ],
  ],
  [
    'elektronik',
    'Elektronik',
    'fan/3f6fa5',
    [
      [
        'rumah',
        'Elektronik Rumah',
        [['elektronik-rumah', 'Kipas & Penyedot Debu', 'vacuum/d2533f']],
      ],
    ],
  ],
  [
    'hobi',
    'Hobi & Anak',
    'toy/9a6b4b',
    [
      ['anak', 'Anak', [['mainan', 'Mainan', 'blocks/3f6fa5']]],
      ['alat', 'Pertukangan', [['perkakas', 'Perkakas', 'drill/d2533f']]],
    ],
  ],
];

const picture = (drawing: string) => `/v1/kategori/${drawing}.webp`;

export const categoryTree: CategoryNode[] = tree.map(
  ([rootKey, rootName, drawing, branches], root) => ({
    name: rootName,
    url_key: `${rootKey}.html`,
    category_id: String(100 * (root + 1)),
    image: picture(drawing),
    children: branches.map(([branchKey, branchName, leaves], branch) => ({
      name: branchName,
      url_key: `${rootKey}/${branchKey}.html`,
      category_id: String(100 * (root + 1) + 10 * (branch + 1)),
      image: picture(leaves[0]?.[2] ?? drawing),
      children: leaves.map(([leafKey, leafName, leafDrawing], leaf) => ({
        name: leafName,
        url_key: `${rootKey}/${leafKey}.html`,
        category_id: String(100 * (root + 1) + 10 * (branch + 1) + leaf + 1),
        image: picture(leafDrawing),
        children: [],
      })),
    })),
  }),
);

/** The categories from the top of the tree down to this one. */
export function pathTo(urlKey: string, nodes = categoryTree): CategoryNode[] {
  for (const node of nodes) {
    if (node.url_key === urlKey) return [node];
    const pathBelow = pathTo(urlKey, node.children);
    if (pathBelow.length) return [node, ...pathBelow];
  }
  return [];
}

/** The same for the last part of a url key: "sofa" for "furniture/sofa.html". */
export const pathToLeaf = (leaf: string): CategoryNode[] => {
  const root = categoryTree.find(
    (node) => pathTo(`${node.url_key.replace('.html', '')}/${leaf}.html`).length > 0,
  );
  return root ? pathTo(`${root.url_key.replace('.html', '')}/${leaf}.html`) : [];
};
