import type { ComponentType } from 'react';
import MethodStep from './MethodStep';
import PhotoStep from './PhotoStep';
import ReasonStep from './ReasonStep';
import SummaryStep from './SummaryStep';
import type { StepProps } from './stepProps';

interface WizardStep {
  title: string;
  /** The content of the step for one product. */
  Step: ComponentType<StepProps>;
  notes?: string[];
  warning?: string;
}

const summary: WizardStep = {
  title: 'Ringkasan pengembalian',
  Step: SummaryStep,
  notes: [
    'Pengembalian dana akan dikembalikan sejumlah yang Anda bayarkan dalam bentuk voucher',
    'Pembelian atau potongan dengan voucher tidak akan dikembalikan, kecuali voucher penukaran poin rewards',
    'Pengembalian dana dapat dibagi menjadi beberapa voucher',
  ],
  warning: 'Data yang sudah dimasukkan tidak dapat di ganti',
};

const steps: WizardStep[] = [
  { title: 'Alasan pengembalian', Step: ReasonStep },
  {
    title: 'Unggah foto produk',
    Step: PhotoStep,
    notes: [
      'Lengkapi semua foto produk sesuai instruksi, format foto yang kami terima hanya JPG, JPEG, PNG dengan ukuran maksimal 2 MB',
    ],
  },
  { title: 'Pilih solusi pengembalian', Step: MethodStep },
  summary,
];

export const SUMMARY = steps.length - 1;

export const stepAt = (step: number) => steps[step] ?? summary;
