import type { ImageSourcePropType } from 'react-native';

export interface VariantDetail {
  name: string;
  image: ImageSourcePropType;
  description?: string;
  /** The url key of the list that the card opens. */
  url: string;
}

export interface VariantGroup {
  label: string;
  value: string;
  /** The cards share one box for the description of the selected one. */
  singleDescription?: boolean;
  details: VariantDetail[];
}

/** The features by which shoppers choose a mattress. Each value opens a list of products. */
export const mattressVariants: VariantGroup[] = [
  {
    label: 'Ukuran Kasur',
    value: 'ukuran',
    details: [
      {
        name: 'Single Bed',
        image: require('@/assets/images/category-variants/single-bed.webp'),
        url: 'produk/matras/ukuran-matras/single-bed.html',
      },
      {
        name: 'Queen Bed',
        image: require('@/assets/images/category-variants/queen-bed.webp'),
        url: 'produk/matras/ukuran-matras/queen-bed.html',
      },
      {
        name: 'King Bed',
        image: require('@/assets/images/category-variants/king-bed.webp'),
        url: 'produk/matras/ukuran-matras/king-bed.html',
      },
      {
        name: 'Super King Bed',
        image: require('@/assets/images/category-variants/super-king-bed.webp'),
        url: 'produk/matras/ukuran-matras/super-king-bed.html',
      },
    ],
  },
  {
    label: 'Material Busa',
    value: 'busa',
    details: [
      {
        name: 'Foam',
        image: require('@/assets/images/category-variants/foam.webp'),
        description: 'Busa padat yang ringan dan kokoh. Cocok untuk kamar anak dan kamar tamu.',
        url: 'produk/matras/material-busa-matras/foam.html',
      },
      {
        name: 'Memory Foam',
        image: require('@/assets/images/category-variants/memory-foam.webp'),
        description:
          'Busa yang mengikuti bentuk tubuh dan mengurangi tekanan di bahu serta pinggul.',
        url: 'produk/matras/material-busa-matras/memory-foam.html',
      },
      {
        name: 'Latex',
        image: require('@/assets/images/category-variants/latex.webp'),
        description:
          'Getah karet alami yang kenyal dan awet. Pori-porinya menjaga kasur tetap sejuk.',
        url: 'produk/matras/material-busa-matras/latex.html',
      },
      {
        name: 'Hybrid',
        image: require('@/assets/images/category-variants/hybrid.webp'),
        description: 'Pegas di bagian dalam dan busa di atasnya: menopang sekaligus empuk.',
        url: 'produk/matras/material-busa-matras/hybrid.html',
      },
      {
        name: 'Foam Memory Foam',
        image: require('@/assets/images/category-variants/foam-memory-foam.webp'),
        description: 'Busa padat sebagai penopang, busa memori sebagai lapisan atas yang lembut.',
        url: 'produk/matras/material-busa-matras/foam-memory-foam.html',
      },
      {
        name: 'Foam Latex',
        image: require('@/assets/images/category-variants/foam-latex.webp'),
        description: 'Busa padat dengan lapisan lateks yang kenyal. Posisi tidur mudah diubah.',
        url: 'produk/matras/material-busa-matras/foam-latex.html',
      },
      {
        name: 'Foam Coco Fiber',
        image: require('@/assets/images/category-variants/foam-coco-fiber.webp'),
        description: 'Serabut kelapa membuat kasur lebih keras dan sirkulasi udaranya lancar.',
        url: 'produk/matras/material-busa-matras/foam-coco-fiber.html',
      },
      {
        name: 'Memory Foam Latex',
        image: require('@/assets/images/category-variants/memory-foam-latex.webp'),
        description:
          'Kelembutan busa memori bertemu kenyalnya lateks. Pilihan untuk tidur menyamping.',
        url: 'produk/matras/material-busa-matras/memory-foam-latex.html',
      },
    ],
  },
  {
    label: 'Sistem Pegas',
    value: 'sistem_pegas',
    details: [
      {
        name: 'Pocket',
        image: require('@/assets/images/category-variants/pocket.webp'),
        description: 'Setiap pegas terbungkus sendiri, sehingga gerakan pasangan tidak terasa.',
        url: 'produk/matras/sistem-pegas-matras/pocket-spring-bed.html',
      },
      {
        name: 'Mini Pocket',
        image: require('@/assets/images/category-variants/mini-pocket.webp'),
        description: 'Pegas kecil yang rapat mengikuti lekuk tubuh dengan lebih pas.',
        url: 'produk/matras/sistem-pegas-matras/mini-pocket-spring-bed.html',
      },
      {
        name: 'Bonnel',
        image: require('@/assets/images/category-variants/bonnel.webp'),
        description: 'Pegas yang saling terhubung, kokoh, dan terjangkau.',
        url: 'produk/matras/sistem-pegas-matras/bonnel.html',
      },
    ],
  },
  {
    label: 'Material Pegas',
    value: 'material_pegas',
    singleDescription: true,
    details: [
      {
        name: 'Tencel',
        image: require('@/assets/images/category-variants/tencel.webp'),
        description:
          'Kain dari serat kayu yang halus, menyerap keringat, dan ramah bagi kulit sensitif.',
        url: 'produk/matras/material-lapisan-matras/tencel.html',
      },
      {
        name: 'Cooling Fabric',
        image: require('@/assets/images/category-variants/cooling-fabric.webp'),
        description: 'Kain yang terasa dingin saat disentuh. Nyaman untuk malam yang gerah.',
        url: 'produk/matras/material-lapisan-matras/cooling-fabric.html',
      },
      {
        name: 'Viscous',
        image: require('@/assets/images/category-variants/viscous.webp'),
        description: 'Kain yang lembut dan jatuh dengan rapi, tidak mudah berbulu.',
        url: 'produk/matras/material-lapisan-matras/viscous.html',
      },
      {
        name: 'Knitted Fabric',
        image: require('@/assets/images/category-variants/knitted-fabric.webp'),
        description:
          'Kain rajut yang lentur. Kain ini mengikuti gerak kasur dan tidak mudah kusut.',
        url: 'produk/matras/material-lapisan-matras/knitted-fabric.html',
      },
      {
        name: 'Tencel Viscous',
        image: require('@/assets/images/category-variants/tencel-viscous.webp'),
        description: 'Paduan dua serat yang halus: sejuk seperti tencel, lembut seperti viscous.',
        url: 'produk/matras/material-lapisan-matras/tencel-viscous.html',
      },
    ],
  },
  {
    label: 'Tingkat Keempukkan',
    value: 'empuk',
    details: [
      {
        name: 'Extra Firm',
        image: require('@/assets/images/category-variants/extra-firm.webp'),
        url: 'produk/matras/tingkat-keempukan-matras/extra-firm.html',
      },
      {
        name: 'Firm',
        image: require('@/assets/images/category-variants/firm.webp'),
        url: 'produk/matras/tingkat-keempukan-matras/firm.html',
      },
      {
        name: 'Medium Firm',
        image: require('@/assets/images/category-variants/medium-firm.webp'),
        url: 'produk/matras/tingkat-keempukan-matras/medium-firm.html',
      },
      {
        name: 'Medium',
        image: require('@/assets/images/category-variants/medium.webp'),
        url: 'produk/matras/tingkat-keempukan-matras/medium.html',
      },
      {
        name: 'Medium Soft',
        image: require('@/assets/images/category-variants/medium-soft.webp'),
        url: 'produk/matras/tingkat-keempukan-matras/medium-soft.html',
      },
      {
        name: 'Soft',
        image: require('@/assets/images/category-variants/soft.webp'),
        url: 'produk/matras/tingkat-keempukan-matras/soft.html',
      },
    ],
  },
  {
    label: 'Single Bed',
    value: 'single_bed',
    details: [
      {
        name: '90 x 200 cm',
        image: require('@/assets/images/category-variants/single-bed1-mobile.webp'),
        url: 'produk/matras/single-bed/ukuran-matras-90x200-cm.html',
      },
      {
        name: '90 x 200 cm',
        image: require('@/assets/images/category-variants/single-bed2-mobile.webp'),
        url: 'produk/matras/single-bed/matras-90x200-cm.html',
      },
      {
        name: '120 x 200 cm',
        image: require('@/assets/images/category-variants/single-bed3-mobile.webp'),
        url: 'produk/matras/single-bed/ukuran-matras-120x200-cm.html',
      },
    ],
  },
  {
    label: 'Double Bed',
    value: 'double_bed',
    details: [
      {
        name: '160 x 200 cm',
        image: require('@/assets/images/category-variants/double-bed1-mobile.webp'),
        url: 'produk/matras/double-bed/matras-160x200-cm.html',
      },
      {
        name: '180 x 200 cm',
        image: require('@/assets/images/category-variants/double-bed2-mobile.webp'),
        url: 'produk/matras/double-bed/ukuran-matras-180x200-cm.html',
      },
      {
        name: '200 x 200 cm',
        image: require('@/assets/images/category-variants/double-bed3-mobile.webp'),
        url: 'produk/matras/double-bed/ukuran-matras-200x200-cm.html',
      },
    ],
  },
];
