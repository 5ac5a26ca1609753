import { type CSSProperties, useContext } from 'react';
import { View } from 'react-native';
import { type PictureProps, pictureStyles, requestedSize, useShownPicture } from './pictureProps';
import { pictureUrl } from './pictures';
import { PicturesDue } from './picturesDue';

const density = Math.min(globalThis.devicePixelRatio ?? 1, 2);

/** A picture in the browser's cache is complete at once, and needs no fading in. */
const isComplete = (image: HTMLImageElement | null) =>
  Boolean(image?.complete && image.naturalWidth);

export default function Picture({
  path,
  width,
  height,
  side,
  shownSide,
  label = '',
  fit = 'contain',
  urgent,
  onLoad,
  onMissing,
  style,
}: PictureProps) {
  const { shownPath, isLoaded, onLoaded, onFailed } = useShownPicture({ path, onMissing });
  const isDue = useContext(PicturesDue);
  return (
    <View style={[{ width, height }, frame, !isLoaded && pictureStyles.background, style]}>
      {isDue && !!shownSide && (
        <img
          src={pictureUrl(shownPath, { width: shownSide, height: shownSide })}
          alt=""
          decoding="sync"
          draggable={false}
          style={{ ...picture, objectFit: fit }}
        />
      )}
      {isDue && (
        <img
          ref={(image) => {
            if (!isLoaded && isComplete(image)) onLoaded();
          }}
          src={pictureUrl(shownPath, requestedSize({ width, height, side }, density))}
          alt={label}
          loading={urgent ? 'eager' : 'lazy'}
          fetchPriority={urgent ? 'high' : 'auto'}
          decoding="async"
          draggable={false}
          onLoad={({ currentTarget }) => {
            onLoaded();
            onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
          }}
          onError={onFailed}
          style={{ ...picture, objectFit: fit, opacity: isLoaded ? 1 : 0 }}
        />
      )}
    </View>
  );
}

const FADING = '150ms';

/** The background fades out while the picture fades in, or the page would show through. */
const frame = {
  overflow: 'hidden',
  transitionProperty: 'background-color',
  transitionDuration: FADING,
} as const;

const picture: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  transition: `opacity ${FADING}`,
};
