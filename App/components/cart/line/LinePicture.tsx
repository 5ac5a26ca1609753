import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import Picture from '@/kit/picture/Picture';
import { namedPicture } from '@/kit/picture/pictures';
import { useAppSelector } from '@/store/hooks';
import { dimensions, radii } from '@/theme';
import { isStoreOnly } from '../../productCard/facts';
import { Logo } from './storePictures';

interface Props {
  line: { primary_image_url?: string; is_extended?: number };
  /** By default the size in a cart row. */
  size?: { width: number; height: number };
  /** The side of the square picture that is requested from the picture service. */
  side?: number;
  /** Shown when the back end has no picture of the product. */
  placeholder?: ImageSourcePropType;
  /**
   * Shown for a product that is sold in stores only. The default is the logo of the shopper's
   * store.
   */
  logo?: ImageSourcePropType;
  /** Covers the picture of a product that can't be bought, and says why. */
  veil?: { source: ImageSourcePropType; label: string };
}

const ROW = { width: dimensions.width * 0.2, height: dimensions.height * 0.1 };

/** The picture of a cart line. Some products of a store only have the store's logo. */
export default function LinePicture(props: Props) {
  const { line, size = ROW, side = 360, placeholder, logo, veil } = props;
  const store = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_code) ?? '';
  const path = namedPicture(line.primary_image_url);
  const fallback = isStoreOnly(line) ? (logo ?? entryOf(Logo, store.charAt(0))) : placeholder;
  return (
    <View style={[size, styles.frame]}>
      {path || (!fallback && !isStoreOnly(line)) ? (
        <Picture path={path} {...size} side={side} fit="cover" />
      ) : (
        fallback && <Image source={fallback} style={[size, styles.fallback]} />
      )}
      {veil && (
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          <Image source={veil.source} accessible aria-label={veil.label} style={styles.mark} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: radii.sm, pointerEvents: 'none' },
  fallback: { resizeMode: 'contain' },
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  mark: { width: '90%', height: '60%', resizeMode: 'contain' },
});
