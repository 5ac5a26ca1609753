import AppConfig from '@/config/AppConfig';

interface Size {
  width?: number;
  height?: number;
}

/** The width of the square pictures on product cards, which the picture service keeps ready. */
export const CARD_SIDE = 240;

export const NO_PICTURE = 'v1/no-image.webp';

/** Undefined for the words that the back end sends in place of a missing picture. */
export const namedPicture = (path?: string | null): string | undefined =>
  path && !['null', 'undefined'].includes(path) ? path : undefined;

/** From this width on, a whole address stays as it is: the service would enlarge small pictures. */
const LARGEST = 2000;

/** The options in the address of a shopper's photo: they name no width. */
const AS_IT_IS = 'f_auto,fl_lossy,q_auto';

/** Adds the width to a whole address, if it leads to the picture service and names none. */
function withWidth(address: string, width: number): string {
  const size = `w_${Math.round(width)}`;
  const [, path] = address.split(AppConfig.imageURL);
  return path && /^v\d+\/(?!.*\.gif$)/.test(path)
    ? `${AppConfig.imageURL}${size},f_auto,q_auto/${path}`
    : address.replace(AS_IT_IS, `${size},${AS_IT_IS}`);
}

/** The address of a picture in the size it is shown in. */
export function pictureUrl(path: string, { width, height }: Size = {}): string {
  if (/^(https?:|data:)/.test(path))
    return width && width < LARGEST && !path.startsWith('data:') ? withWidth(path, width) : path;
  const size = [
    width && `w_${Math.round(width)}`,
    height && `h_${Math.round(height)}`,
    'f_auto',
    'q_auto',
  ];
  const parts = [AppConfig.imageURL, size.filter(Boolean).join(','), path];
  return parts.map((part) => part.replace(/^\/+|\/+$/g, '')).join('/');
}
