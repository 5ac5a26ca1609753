import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { BouncingDots, DotStream } from './Dots';
import type { PlayerProps } from './playerProps';

const animations = {
  anniversaryBanner: () => import('@/assets/animations/anniversaryBanner.json'),
  notFound: () => import('@/assets/animations/notFound.json'),
  notification: () => import('@/assets/animations/notification.json'),
  simpleLoading: () => import('@/assets/animations/simpleLoading.json'),
  wishlist: () => import('@/assets/animations/wishlist.json'),
};

interface LottiePlayerProps extends Pick<PlayerProps, 'autoPlay' | 'loop'> {
  name: keyof typeof animations;
}

/** Loads the player with the first animation that needs it. */
const load = (name: keyof typeof animations) =>
  Promise.all([import('lottie-web/build/player/lottie_light'), animations[name]()]);

function LottiePlayer({ name, autoPlay, loop }: LottiePlayerProps) {
  const containerRef = useRef<HTMLDivElement>(null);

  useEffect(() => {
    let end = () => {};
    let hasEnded = false;
    const play = async () => {
      const [{ default: player }, { default: animationData }] = await load(name);
      const container = containerRef.current;
      if (hasEnded || !container) return;
      const animation = player.loadAnimation({
        container,
        animationData,
        autoplay: autoPlay,
        loop,
      });
      end = () => animation.destroy();
    };
    // If the animation doesn't load, its place stays empty.
    play().catch(() => {});
    return () => {
      hasEnded = true;
      end();
    };
  }, [name, autoPlay, loop]);

  return <div ref={containerRef} style={{ width: '100%', height: '100%' }} />;
}

/** The dots are on nearly every screen, so they move without the player, which is 170 kB. */
function Content({ name, autoPlay, loop }: Omit<PlayerProps, 'style'>) {
  switch (name) {
    case 'bouncingDots':
      return <BouncingDots />;
    case 'whiteDots':
      return <DotStream color="#FFFFFF" />;
    case 'blueDots':
      return <DotStream color="#4285F4" />;
    case 'greyDots':
      return <DotStream color="#555761" />;
    default:
      return <LottiePlayer name={name} autoPlay={autoPlay} loop={loop} />;
  }
}

export default function Player({ style, ...props }: PlayerProps) {
  return (
    <View style={style}>
      <Content {...props} />
    </View>
  );
}
