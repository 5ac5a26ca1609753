import { Image } from 'react-native';
import { dimensions } from '@/theme';

/** On short phones the field below it stays above the keyboard. */
const SHARE = dimensions.height < 700 ? 0.4 : 0.8;

/** A phone that gets a code, in the middle of something so wide. */
export default function PhonePicture({ within }: { within: number }) {
  const width = within * SHARE;
  return (
    <Image
      source={require('@/assets/images/domvela/change-phone.webp')}
      style={{ alignSelf: 'center', width, height: (width * 332) / 559 }}
    />
  );
}
