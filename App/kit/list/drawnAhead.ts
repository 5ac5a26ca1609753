import { dimensions } from '@/theme';

/**
 * How far above and below the screen a long list draws its rows. By itself it draws half of that, on
 * phones a quarter, which a quick finger has passed before the next rows are there.
 */
export const DRAWN_AHEAD = dimensions.height;
