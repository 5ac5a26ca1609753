import type { NewsEntry } from '@/types/content';
import { daysAfter, timeText } from '../time';

export const sampleNews = (now: Date): NewsEntry[] => [
  {
    id: 2,
    title: 'Toko baru di Depok',
    description: 'Kunjungi kami di Jl. Margonda Raya, setiap hari pukul 10:00 - 22:00.',
    created_at: timeText(daysAfter(now, -2)),
  },
  {
    id: 1,
    title: 'Pengiriman akhir tahun',
    description: 'Pesanan sebelum 28 Desember tiba sebelum tahun baru.',
    created_at: timeText(daysAfter(now, -9)),
  },
];
