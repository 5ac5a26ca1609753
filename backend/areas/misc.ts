import type { CreditPlan } from '@/types/credit';
import { type Answers, Refusal } from '../answer';
import { citiesOf, findKecamatan, kecamatanOf, provinces } from '../catalogue';

/** In percent a month. */
const INTEREST = 2.6;

const plans = (amount: number, tenors: number[]): CreditPlan[] =>
  tenors.map((tenor) => {
    const total = Math.round(amount * (1 + (INTEREST * tenor) / 100));
    return { tenor, installment: Math.ceil(total / tenor), total };
  });

const banks: [name: string, tenor: string][] = [
  ['BCA', '3,6,12'],
  ['Mandiri', '3,6,12,24'],
  ['BNI', '6,12'],
  ['BRI', '3,6,12'],
  ['CIMB', '3,6,12,24'],
  ['Permata', '6,12'],
  ['Danamon', '3,6'],
  ['Maybank', '6,12,24'],
  ['UOB', ''],
  ['Kredivo', '3,6,12'],
  ['Danakini', '3,6'],
];

export const miscAnswers = {
  getProvince: () => provinces,
  getCity: ({ values: [province] }) => citiesOf(String(province)),
  getKecamatan: ({ values: [city] }) => kecamatanOf(String(city)),
  getExpressDelivery: ({ values: [kecamatan] }) => {
    const inJakarta = findKecamatan(String(kecamatan))?.kecamatan_code?.startsWith('CGK');
    return { same_day: inJakarta ? '1' : '0', instant_delivery: inJakarta ? '1' : '0' };
  },
  getIpLocation: () => ({ latitude: -6.19, longitude: 106.74 }),

  getBankInstallment: () =>
    banks.map(([bank_name, tenor]) => ({
      bank_name,
      bank_code: bank_name.toLowerCase(),
      image: `/v1/payment/${bank_name.toLowerCase()}.png`,
      tenor,
      minimum: 500_000,
    })),
  getKredivoCalculator: ({ values: [{ amount }] }) => plans(Number(amount), [3, 6, 12]),
  getDanakiniSimulation: ({ values: [amount] }) => plans(Number(amount), [3, 6]),

  getVerifyMarketplaceAcquisition: ({ values: [order], state }) => {
    const number = order.replace(/\D/g, '');
    if (!number) throw new Refusal('Pesanan tidak ditemukan');
    const token = `marketplace-${number}`;
    return {
      token,
      haveUsed: !state.acquisitions[token],
      brand: 'Domvela',
      voucherCode: 'SELAMATDATANG',
    };
  },
  newsletterSubscribe: ({ values: [{ email_address }], state }) => {
    if (state.subscribers.includes(email_address)) throw new Refusal('Email sudah terdaftar');
    state.subscribers.push(email_address);
    return null;
  },
} satisfies Answers;
