import { namedPicture } from '@/library/pictures';
import type { ProductParams } from '@/navigation/params';
import type { Product, ProductVariant } from '@/types/product';
import { videoIdOf } from './videos';

export interface Gallery {
  /** Paths on the picture service, each once; a missing picture has a place too. */
  pictures: (string | undefined)[];
  /** The ids of the videos, which come after the pictures. */
  videos: string[];
}

/**
 * What there is to see of a variant. A card that led here brought the pictures of the first one
 * along; they count while that one is shown.
 */
export function galleryOf(
  variant: Partial<ProductVariant> | null,
  product: Product | null,
  brought: Pick<ProductParams, 'images' | 'video'> = {},
): Gallery {
  const isFirst = !product || variant?.sku === product.variants?.[0]?.sku;
  const { images, video } = isFirst ? brought : {};
  const pictures = images && images.length > 1 ? images : (variant?.images ?? []);
  return {
    pictures: pictures.map(({ image_url }) => namedPicture(image_url)),
    videos: (video ?? variant?.videos ?? []).flatMap(({ video_url }) => videoIdOf(video_url) ?? []),
  };
}
