import { useEffect, useState } from 'react';
import Lottie from '@/kit/animation/Lottie';

/** Most waits are over before anybody would see them. */
const UNSEEN = 300;

/** Stands in for a screen whose code is still on its way. */
export default function ScreenLoading() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), UNSEEN);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <Lottie fullscreen />;
}
