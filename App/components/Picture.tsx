import { Image } from 'expo-image';
import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { NO_PICTURE, pictureUrl } from '@/library/pictures';
import { type PictureProps, pictureStyles, sizeAsked } from './pictureProps';

/** A picture of the back end, asked for in the size it is shown in. */
export default function Picture({
  path,
  width,
  height,
  side,
  label,
  fit = 'contain',
  onLoad,
  style,
}: PictureProps) {
  const [failed, setFailed] = useState<string>();
  const [loaded, setLoaded] = useState<string>();
  const shown = !path || failed === path ? NO_PICTURE : path;
  const density = Math.min(PixelRatio.get(), 2);
  return (
    <View
      style={[
        { width, height },
        pictureStyles.frame,
        loaded !== shown && pictureStyles.ground,
        style,
      ]}
    >
      <Image
        source={pictureUrl(shown, sizeAsked({ width, height, side }, density))}
        accessible={!!label}
        accessibilityLabel={label}
        contentFit={fit}
        transition={150}
        onLoad={({ source }) => {
          setLoaded(shown);
          onLoad?.(source);
        }}
        onError={() => setFailed(path ?? undefined)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
