import { type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { keyboard } from '@/platform/keyboard';
import DoubleTapGuard from '../motion/DoubleTapGuard';
import { moveTo } from '../motion/moveTo';
import { useInFront } from '../page/useInFront';
import Surface from '../toast/Surface';
import { CoverScreens } from './AboveScreens';
import Layer from './Layer';
import type { LayerProps } from './layerProps';
import { createModalQueue, ModalQueue } from './modalQueue';

interface Props extends Pick<LayerProps, 'role' | 'label'> {
  onRequestClose: () => void;
  open: boolean;
  /** Opens and closes without an animation. */
  isStill?: boolean;
  onClosed?: () => void;
  /** Renders the content; the value runs from 0, out of sight, to 1, in its place. */
  children: (progress: Animated.Value) => ReactNode;
}

/** How long a modal takes to come and to go, in milliseconds. */
const ARRIVAL = 180;
const DEPARTURE = 120;

/**
 * The base of every modal. It opens once the modal before it has closed. It is hidden while another
 * screen covers its own, and comes back as it was. While it closes it ignores taps: the second half
 * of a double tap would do the same thing again.
 */
export default function Overlay({
  open,
  isStill,
  onRequestClose,
  onClosed,
  children,
  ...layer
}: Props) {
  const queue = useContext(ModalQueue);
  const isDue = useInFront() && open;
  const [queueInside] = useState(createModalQueue);
  const [progress] = useState(() => new Animated.Value(0));
  const [hasTurn, setHasTurn] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const [isMounted, setIsMounted] = useState(false);
  const reportClosed = useEffectEvent(() => onClosed?.());
  const move = useEffectEvent((isComing: boolean) => {
    if (isComing) moveTo(progress, 1, isStill ? 0 : ARRIVAL);
    else moveTo(progress, 0, isStill ? 0 : DEPARTURE, () => setIsShown(false));
  });

  const coverScreens = useContext(CoverScreens);
  useEffect(() => {
    if (open) return coverScreens?.();
  }, [open, coverScreens]);

  const needsTurn = isDue || isShown;
  useEffect(() => {
    if (!needsTurn) return;
    const endTurn = queue.take(() => {
      // An iPhone would open it again after the modal, and scroll back to the field. On Android up
      // to 10, the first tap in a modal's list would do no more than leave that field.
      keyboard.close();
      setHasTurn(true);
    });
    return () => {
      endTurn();
      setHasTurn(false);
    };
  }, [needsTurn, queue]);
  // A modal that is opened again at the moment when it has closed still has its turn.
  if (hasTurn && isDue && !isShown) setIsShown(true);

  useEffect(() => {
    if (isShown) move(isDue);
  }, [isDue, isShown]);

  // Modals inside this one open after it, also when it comes back: else they would lie below it.
  useEffect(() => {
    if (!isShown) return queueInside.take(() => {});
  }, [isShown, queueInside]);

  const isClosed = !open && !isShown;
  useEffect(() => {
    if (isClosed) reportClosed();
  }, [isClosed]);

  // A covered modal stays mounted, out of sight, to keep its state: except on Android, see `Layer`.
  const staysMounted = isShown || (isMounted && open);
  if (isMounted !== staysMounted) setIsMounted(staysMounted);
  if (!staysMounted) return null;
  return (
    <ModalQueue value={queueInside}>
      <Layer {...layer} isCovered={!isShown} onRequestClose={isDue ? onRequestClose : undefined}>
        <Surface isLeaving={!isDue}>
          <View style={[styles.all, !isDue && styles.going]}>
            <DoubleTapGuard>{children(progress)}</DoubleTapGuard>
          </View>
        </Surface>
      </Layer>
    </ModalQueue>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 }, going: { pointerEvents: 'none' } });
