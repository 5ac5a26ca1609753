import { Normalize } from '@/library/Normalize';

/** The member card: half as wide again as high. */
export const CARD = { width: Normalize(312), height: Normalize(208) };
