import { type CSSProperties, useState } from 'react';
import { View } from 'react-native';
import { NO_PICTURE, pictureUrl } from '@/library/pictures';
import { type PictureProps, pictureStyles, sizeAsked } from './pictureProps';

const density = Math.min(globalThis.devicePixelRatio ?? 1, 2);

export default function Picture({
  path,
  width,
  height,
  side,
  label = '',
  fit = 'contain',
  onLoad,
  style,
}: PictureProps) {
  const [failed, setFailed] = useState<string>();
  const [loaded, setLoaded] = useState<string>();
  const shown = !path || failed === path ? NO_PICTURE : path;
  return (
    <View
      style={[
        { width, height },
        pictureStyles.frame,
        loaded !== shown && pictureStyles.ground,
        style,
      ]}
    >
      <img
        src={pictureUrl(shown, sizeAsked({ width, height, side }, density))}
        alt={label}
        loading="lazy"
        decoding="async"
        draggable={false}
        onLoad={({ currentTarget }) => {
          setLoaded(shown);
          onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
        }}
        onError={() => setFailed(path ?? undefined)}
        style={{ ...picture, objectFit: fit, opacity: loaded === shown ? 1 : 0 }}
      />
    </View>
  );
}

const picture: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  transition: 'opacity 150ms',
};
