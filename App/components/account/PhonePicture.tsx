import { Image } from 'react-native';
import { dimensions } from '@/theme';

/** Smaller on short phones, so that the keyboard doesn't cover the field below the picture. */
const SHARE = dimensions.height < 700 ? 0.4 : 0.8;

/** The picture of a phone that gets a code. `within` is the width of the space around it. */
export default function PhonePicture({ within }: { within: number }) {
  const width = within * SHARE;
  return (
    <Image
      source={require('@/assets/images/domvela/change-phone.webp')}
      style={{ alignSelf: 'center', width, height: (width * 332) / 559 }}
    />
  );
}
