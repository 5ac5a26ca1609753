import { useEffect, useState } from 'react';
import Lottie from '@/kit/animation/Lottie';

/** Milliseconds without an animation, which would only flash up: most code has loaded by then. */
const DELAY = 300;

/** Shown in place of a screen while its code is loading. */
export default function ScreenLoading() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <Lottie fullscreen />;
}
