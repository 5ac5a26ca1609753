import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { connection } from '@/library/http/connection';
import { NO_PICTURE } from '@/library/pictures';
import { colors } from '@/theme';

export interface PictureProps {
  /** As the back end names it: a path on the picture service or a whole address. */
  path?: string | null;
  /** The size it is asked for in, and shown in unless `style` says otherwise. */
  width?: number;
  height?: number;
  /** The square that it is asked for in, when the picture service keeps one ready. */
  side?: number;
  /** The square that a list has shown of it, which stands in until the picture is here. */
  shownSide?: number;
  /** What it shows; without it the picture is decoration. */
  label?: string;
  fit?: 'contain' | 'cover';
  /** Loads before the others. */
  urgent?: boolean;
  /** Tells the picture's own size once it is here. */
  onLoad?: (size: { width: number; height: number }) => void;
  style?: StyleProp<ViewStyle>;
}

/** What the picture service is asked for: the shown size on this screen, or the given square. */
export const sizeAsked = (
  { width, height, side }: Pick<PictureProps, 'width' | 'height' | 'side'>,
  density: number,
) => ({
  width: side ?? (width && width * density),
  height: side ?? (height && height * density),
});

/**
 * What stands in the place of a path, and whether it is here. What fails gives way to "no picture"
 * until a lost connection is back.
 */
export function useShownPicture(path: PictureProps['path']) {
  const [failed, setFailed] = useState<string>();
  const [loaded, setLoaded] = useState<string>();
  useEffect(() => {
    if (failed) return connection.onReturn(() => setFailed(undefined));
  }, [failed]);
  const shown = !path || failed === path ? NO_PICTURE : path;
  return {
    shown,
    isLoaded: loaded === shown,
    onLoaded: () => setLoaded(shown),
    onFailed: () => setFailed(path ?? undefined),
  };
}

export const pictureStyles = StyleSheet.create({
  /** Holds the place until the picture is here. */
  background: { backgroundColor: colors.blueBackground },
});
