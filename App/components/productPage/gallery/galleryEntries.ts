import { firstVariant } from '@/components/productCard/facts';
import { namedPicture } from '@/kit/picture/pictures';
import type { ProductParams } from '@/navigation/params';
import type { Product, ProductVariant } from '@/types/product';
import { videoIdOf } from './videos';

interface Gallery {
  /** Paths on the picture service, without duplicates. Undefined stands for a missing picture. */
  pictures: (string | undefined)[];
  /** The ids of the videos, which come after the pictures. */
  videos: string[];
}

const uniqueOf = <Entry>(list: Entry[]): Entry[] => [...new Set(list)];

/**
 * The pictures and videos of a variant. The card that opened the page may pass on those of its own
 * variant, which are then used for that variant.
 */
export function galleryOf(
  variant: Partial<ProductVariant> | null,
  product: Product | null,
  cardParams: Pick<ProductParams, 'itemData' | 'images' | 'video'> = {},
): Gallery {
  const cardVariant = firstVariant(cardParams.itemData) ?? firstVariant(product ?? undefined);
  const { images, video } = !cardVariant || variant?.sku === cardVariant.sku ? cardParams : {};
  const pictures = images && images.length > 1 ? images : (variant?.images ?? []);
  return {
    pictures: uniqueOf(pictures.map(({ image_url }) => namedPicture(image_url))),
    videos: uniqueOf(
      (video ?? variant?.videos ?? []).flatMap(({ video_url }) => videoIdOf(video_url) ?? []),
    ),
  };
}
