import type { ImageSourcePropType } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import AppConfig from '@/config/AppConfig';
import { serviceTitles } from './serviceTitles';

export interface Captioned {
  caption: string;
  picture: ImageSourcePropType;
}

export interface Service {
  title: string;
  icon: ImageSourcePropType;
  picture: ImageSourcePropType;
  paragraphs: string[];
  points: string[];
}

interface ServicePage {
  header: string;
  /** Opened outside the app. */
  url: string;
  buttonLabel: string;
  description: string;
  image: ImageSourcePropType;
  /** Each shows as a card; a tap on it shows the details. */
  services?: Service[];
  advantages?: Captioned[];
  kinds?: Captioned[];
}

const SAFE = 'Teknisi sudah divaksin dan mengenakan perlengkapan sesuai protokol kesehatan.';
const DRY_FOAM =
  'Busa kering dari Inggris membersihkan kotoran sekaligus mencerahkan kembali warnanya.';

const sofaPoints = [
  'Formula khusus yang memudarkan noda makanan, minuman, dan noda lainnya.',
  'Dikeringkan dengan vakum basah dan blower, sehingga sofa cepat dapat dipakai lagi.',
  SAFE,
];

const cleanAndCare: Service[] = [
  {
    title: 'Pembersihan Matras',
    icon: require('@/assets/images/domvela/categoryService/matras.webp'),
    picture: require('@/assets/images/domvela/categoryService/matras_detail.webp'),
    paragraphs: [
      'Mengangkat 95% debu, tungau, dan bakteri penyebab alergi, gatal, dan flu dari dalam matras.',
    ],
    points: [
      'Mesin berstandar internasional yang membersihkan hingga kedalaman 25 cm.',
      DRY_FOAM,
      SAFE,
    ],
  },
  {
    title: 'Pembersihan Sofa Fabric',
    icon: require('@/assets/images/domvela/categoryService/sofa_fabric.webp'),
    picture: require('@/assets/images/domvela/categoryService/sofa_fabric_detail.webp'),
    paragraphs: ['Cara praktis membersihkan dan merawat sofa berbahan kain.'],
    points: sofaPoints,
  },
  {
    title: 'Pembersihan Sofa Leather',
    icon: require('@/assets/images/domvela/categoryService/sofa_leather.webp'),
    picture: require('@/assets/images/domvela/categoryService/sofa_leather_detail.webp'),
    paragraphs: ['Cara praktis membersihkan dan merawat sofa berbahan kulit.'],
    points: sofaPoints,
  },
  {
    title: 'Pembersihan Karpet',
    icon: require('@/assets/images/domvela/categoryService/carpet.webp'),
    picture: require('@/assets/images/domvela/categoryService/carpet_detail.webp'),
    paragraphs: ['Rawat karpet di rumah secara berkala bersama Clean & Care.'],
    points: [
      'Peralatan berstandar internasional.',
      DRY_FOAM,
      'Metode vakum basah dan kering yang mengeringkan karpet dengan baik.',
    ],
  },
  {
    title: 'Penyemprotan Disinfektan',
    icon: require('@/assets/images/domvela/categoryService/disinfectant.webp'),
    picture: require('@/assets/images/domvela/categoryService/disinfectant_detail.webp'),
    paragraphs: ['Menjaga rumah dan tempat usaha Anda tetap steril.'],
    points: [
      'Dikerjakan teknisi profesional dengan alat pelindung diri yang lengkap.',
      'Disinfektan premium dari Argentina, dilengkapi lembar data keselamatan dan terdaftar di Kementerian Pertanian.',
      'Efektif melawan bakteri, alga, jamur, dan virus (HIV, SARS, COVID-19, H1N1).',
      'Dapat juga digunakan untuk mobil Anda.',
    ],
  },
  {
    title: 'Pembersihan AC',
    icon: require('@/assets/images/domvela/categoryService/AC.webp'),
    picture: require('@/assets/images/domvela/categoryService/AC_detail.webp'),
    paragraphs: [
      'Udara bersih untuk keluarga yang sehat: udara yang kita hirup di rumah juga keluar dari AC.',
      'Manfaat AC yang bersih:',
    ],
    points: [
      'Perawatan rutin membuat udara lebih sehat dan higienis.',
      'AC yang dibersihkan secara berkala lebih awet.',
      'Pemakaian listrik lebih hemat.',
    ],
  },
];

const pages: Record<string, ServicePage> = {
  CategoryCnC: {
    header: serviceTitles.CategoryCnC,
    url: `${AppConfig.brandSiteURL}/clean-n-care`,
    buttonLabel: 'Booking Sekarang',
    description:
      'Clean & Care adalah layanan kebersihan profesional dari Domvela untuk rumah, kantor, dan area publik, dengan mesin berstandar internasional dan bahan yang sepenuhnya alami.',
    image: require('@/assets/images/domvela/categoryService/clean-and-care.webp'),
    services: cleanAndCare,
  },
  CategoryQPM: {
    header: serviceTitles.CategoryQPM,
    url: `${AppConfig.customFurnitureURL}/personalized`,
    buttonLabel: 'Konsultasi Interior Gratis Sekarang',
    description:
      'Domvela Custom Furniture adalah lini usaha Domvela yang melayani pembuatan interior untuk rumah dan tempat usaha. Semua dibuat sesuai ukuran dan gaya yang Anda butuhkan, dengan berbagai keunggulan, yaitu:',
    image: require('@/assets/images/domvela/categoryService/custom-furniture.webp'),
    advantages: [
      {
        caption: 'Tidak beracun',
        picture: require('@/assets/images/domvela/categoryService/toxic_free.webp'),
      },
      {
        caption: 'Anti jamur dan bakterial',
        picture: require('@/assets/images/domvela/categoryService/bacteria_protection.webp'),
      },
      {
        caption: 'Ramah lingkungan',
        picture: require('@/assets/images/domvela/categoryService/eco-friendly.webp'),
      },
      {
        caption: 'Standar Eropa E0 atau E1',
        picture: require('@/assets/images/domvela/categoryService/europe_standard.webp'),
      },
      {
        caption: '3 Tahun Garansi Terbatas',
        picture: require('@/assets/images/domvela/categoryService/warranty.webp'),
      },
    ],
    kinds: [
      {
        caption: 'Multifunction',
        picture: require('@/assets/images/domvela/categoryService/multifunction.webp'),
      },
      {
        caption: 'Kitchen',
        picture: require('@/assets/images/domvela/categoryService/kitchen.webp'),
      },
      {
        caption: 'Wardrobe',
        picture: require('@/assets/images/domvela/categoryService/wardrobe.webp'),
      },
      {
        caption: 'Vanity',
        picture: require('@/assets/images/domvela/categoryService/vanity.webp'),
      },
      {
        caption: 'Interior Door - Wallboard',
        picture: require('@/assets/images/domvela/categoryService/wallboard.webp'),
      },
      {
        caption: 'Cabinet',
        picture: require('@/assets/images/domvela/categoryService/cabinet.webp'),
      },
    ],
  },
  CategoryPravo: {
    header: serviceTitles.CategoryPravo,
    url: `${AppConfig.sisterShopURL}/pravo`,
    buttonLabel: 'Cek Produk Selengkapnya',
    description:
      'Pravo adalah tujuan baru untuk tas dan aksesori fesyen. Desainnya modern dan harganya bersaing, untuk pencinta fesyen dari pagi hingga malam.',
    image: require('@/assets/images/domvela/categoryService/pravo.webp'),
  },
};

export const servicePageOf = (key = ''): ServicePage | undefined => entryOf(pages, key);
