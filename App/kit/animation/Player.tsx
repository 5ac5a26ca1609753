import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { AnimationName } from './choose';
import type { PlayerProps } from './playerProps';

/** Each file is read when its animation is first shown. */
const animations: Record<AnimationName, () => AnimationObject> = {
  anniversaryBanner: () => require('@/assets/animations/anniversaryBanner.json'),
  blueDots: () => require('@/assets/animations/blueDots.json'),
  bouncingDots: () => require('@/assets/animations/bouncingDots.json'),
  greyDots: () => require('@/assets/animations/greyDots.json'),
  notFound: () => require('@/assets/animations/notFound.json'),
  notification: () => require('@/assets/animations/notification.json'),
  simpleLoading: () => require('@/assets/animations/simpleLoading.json'),
  whiteDots: () => require('@/assets/animations/whiteDots.json'),
  wishlist: () => require('@/assets/animations/wishlist.json'),
};

export default function Player({ name, ...props }: PlayerProps) {
  return <LottieView source={animations[name]()} {...props} />;
}
