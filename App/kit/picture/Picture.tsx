import { Image } from 'expo-image';
import { useContext } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { deviceDetails } from '@/platform/deviceDetails';
import { type PictureProps, pictureStyles, requestedSize, useShownPicture } from './pictureProps';
import { pictureUrl } from './pictures';
import { PicturesDue } from './picturesDue';

/** An iPhone would keep all shown pictures in memory, until there is none left for the app. */
if (deviceDetails.system === 'ios') Image.configureCache({ maxMemoryCost: 100_000_000 });

/** A cached picture appears at once, when a list or a page shows it again. */
const FADING = { duration: 150, skipOnCacheHit: 'all' } as const;

/** A picture of the back end, requested in the size it is shown in. */
export default function Picture({
  path,
  width,
  height,
  side,
  shownSide,
  label,
  fit = 'contain',
  urgent,
  onLoad,
  onMissing,
  style,
}: PictureProps) {
  const { shownPath, isLoaded, onLoaded, onFailed } = useShownPicture({ path, onMissing });
  const isDue = useContext(PicturesDue);
  const density = Math.min(PixelRatio.get(), 2);
  return (
    <View
      style={[{ width, height, overflow: 'hidden' }, !isLoaded && pictureStyles.background, style]}
    >
      {isDue && (
        <Image
          source={pictureUrl(shownPath, requestedSize({ width, height, side }, density))}
          // Long lists reuse rows: the last product's picture would stay until this one is loaded.
          recyclingKey={shownPath}
          placeholder={shownSide && pictureUrl(shownPath, { width: shownSide, height: shownSide })}
          placeholderContentFit={fit}
          accessible={!!label}
          accessibilityLabel={label}
          contentFit={fit}
          priority={urgent ? 'high' : 'normal'}
          cachePolicy="memory-disk"
          transition={FADING}
          onLoad={({ source }) => {
            onLoaded();
            onLoad?.(source);
          }}
          onError={onFailed}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
