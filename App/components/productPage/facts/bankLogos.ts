import type { ImageSourcePropType } from 'react-native';
import { entryOf } from '@/basics/entryOf';

const logos: Record<string, ImageSourcePropType> = {
  BNI: require('@/assets/images/bankInstallment/bni.webp'),
  BCA: require('@/assets/images/bankInstallment/bca.webp'),
  BRI: require('@/assets/images/bankInstallment/bri.webp'),
  Bukopin: require('@/assets/images/bankInstallment/bukopin.webp'),
  Citibank: require('@/assets/images/bankInstallment/citi.webp'),
  CIMB: require('@/assets/images/bankInstallment/cimb.webp'),
  Danamon: require('@/assets/images/bankInstallment/danamon.webp'),
  HSBC: require('@/assets/images/bankInstallment/hsbc.webp'),
  Mandiri: require('@/assets/images/bankInstallment/mandiri.webp'),
  OCBC: require('@/assets/images/bankInstallment/ocbc.webp'),
  Panin: require('@/assets/images/bankInstallment/panin.webp'),
  Permata: require('@/assets/images/bankInstallment/permata.webp'),
  Digibank: require('@/assets/images/bankInstallment/digibank.webp'),
  Standchart: require('@/assets/images/bankInstallment/standchart.webp'),
  Mega: require('@/assets/images/bankInstallment/mega.webp'),
  Maybank: require('@/assets/images/bankInstallment/maybank.webp'),
  UOB: require('@/assets/images/bankInstallment/uob.webp'),
  Kredivo: require('@/assets/images/bankInstallment/kredivo.webp'),
  Danakini: require('@/assets/images/bankInstallment/danakini.webp'),
  Jenius: require('@/assets/images/bankInstallment/jenius.webp'),
  Mayapada: require('@/assets/images/bankInstallment/mayapada.webp'),
};

const noLogo: ImageSourcePropType = require('@/assets/images/bankInstallment/transparant-image.webp');

/** The logo of the bank with exactly this name; an invisible picture if there is none. */
export const getBankLogo = (name?: string): ImageSourcePropType => entryOf(logos, name) || noLogo;
