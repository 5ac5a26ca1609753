import { Image } from 'expo-image';
import { useContext } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { deviceDetails } from '@/platform/deviceDetails';
import { type PictureProps, pictureStyles, sizeAsked, useShownPicture } from './pictureProps';
import { pictureUrl } from './pictures';
import { PicturesDue } from './picturesDue';

/** An iPhone would keep all that it has shown, until it has no room for the app any more. */
if (deviceDetails.system === 'ios') Image.configureCache({ maxMemoryCost: 100_000_000 });

/** What was shown before is there at once when a list or a page comes back to it. */
const FADING = { duration: 150, skipOnCacheHit: 'all' } as const;

/** A picture of the back end, asked for in the size it is shown in. */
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
  const { shown, isLoaded, onLoaded, onFailed } = useShownPicture({ path, onMissing });
  const isDue = useContext(PicturesDue);
  const density = Math.min(PixelRatio.get(), 2);
  return (
    <View
      style={[{ width, height, overflow: 'hidden' }, !isLoaded && pictureStyles.background, style]}
    >
      {isDue && (
        <Image
          source={pictureUrl(shown, sizeAsked({ width, height, side }, density))}
          // Long lists use their rows again: the last product's picture would stay until this one is here.
          recyclingKey={shown}
          placeholder={shownSide && pictureUrl(shown, { width: shownSide, height: shownSide })}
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
