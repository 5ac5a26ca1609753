import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useNextTry } from '@/http/useNextTry';
import { colors } from '@/theme';
import { NO_PICTURE } from './pictures';

/** The size in which the picture is requested, and shown unless `style` has another one. */
interface Shown {
  width: number;
  height?: number;
  side?: number;
}

/** The width of the square to request, one that the picture service keeps ready. */
interface Ready {
  side: number;
  width?: undefined;
  height?: undefined;
}

export type PictureSize = Shown | Ready;

export type PictureProps = PictureSize & {
  /** As the back end names it: a path on the picture service or a whole address. */
  path?: string | null;
  /** The `side` in which a list has already shown the picture: shown until this one is loaded. */
  shownSide?: number;
  /** What it shows; without it the picture is decoration. */
  label?: string;
  fit?: 'contain' | 'cover';
  /** Loads before the others. */
  urgent?: boolean;
  /** Reports the picture's own size once it is loaded. */
  onLoad?: (size: { width: number; height: number }) => void;
  /** Reports whether the "no picture" image is shown in its place. */
  onMissing?: (isMissing: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** The size to request: the given square, or the shown size times the screen's density. */
export const requestedSize = (
  { width, height, side }: Partial<Record<keyof PictureSize, number>>,
  density: number,
) => ({
  width: side ?? (width && width * density),
  height: side ?? (height && height * density),
});

/**
 * The picture for a path, and whether it is loaded. When it fails, "no picture" is shown until a
 * retry succeeds.
 */
export function useShownPicture({ path, onMissing }: Pick<PictureProps, 'path' | 'onMissing'>) {
  const [failedPath, setFailedPath] = useState<string>();
  const [failures, setFailures] = useState(0);
  const [loadedPath, setLoadedPath] = useState<string>();
  const isMissing = !path || failedPath === path;
  useNextTry(path && isMissing ? failures : 0, () => setFailedPath(undefined));
  const shownPath = isMissing ? NO_PICTURE : path;
  return {
    shownPath,
    isLoaded: loadedPath === shownPath,
    onLoaded: () => {
      setLoadedPath(shownPath);
      if (!isMissing) onMissing?.(false);
    },
    onFailed: () => {
      setFailedPath(path ?? undefined);
      setFailures((before) => before + 1);
      onMissing?.(true);
    },
  };
}

export const pictureStyles = StyleSheet.create({
  /** Fills the place until the picture is loaded. */
  background: { backgroundColor: colors.blueBackground },
});

/** Lets a picture fill its place, whatever size it is requested in. */
export const fillStyle = { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' } as const;
