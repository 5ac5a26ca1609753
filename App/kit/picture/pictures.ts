import AppConfig from '@/config/AppConfig';

interface Size {
  width?: number;
  height?: number;
}

/** The square that cards of products ask for, which the picture service keeps ready. */
export const CARD_SIDE = 240;

export const NO_PICTURE = 'v1/no-image.webp';

/** Words that the back end sends in place of a missing picture. */
export const namedPicture = (path?: string | null): string | undefined =>
  path && !['null', 'undefined'].includes(path) ? path : undefined;

/** The address of a picture in the size it is shown in; whole addresses stay as they are. */
export function pictureUrl(path: string, { width, height }: Size = {}): string {
  if (/^(https?:|data:)/.test(path)) return path;
  const size = [
    width && `w_${Math.round(width)}`,
    height && `h_${Math.round(height)}`,
    'f_auto',
    'q_auto',
  ];
  const parts = [AppConfig.imageURL, size.filter(Boolean).join(','), path];
  return parts.map((part) => part.replace(/^\/+|\/+$/g, '')).join('/');
}
