import { type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { moveTo } from '../motion/moveTo';
import Layer from './Layer';
import type { LayerProps } from './layerProps';
import { createTurns, Turns } from './turns';

interface Props extends Omit<LayerProps, 'children'> {
  open: boolean;
  /** How long it comes and goes, in milliseconds. */
  arrival: number;
  departure: number;
  onClosed?: () => void;
  /** Draws the content; the value runs from 0, out of sight, to 1, in its place. */
  children: (progress: Animated.Value) => ReactNode;
}

/** What every modal is made of: it waits for its turn, comes, goes, and makes room for the next. */
export default function Overlay({ open, arrival, departure, onClosed, children, ...layer }: Props) {
  const turns = useContext(Turns);
  const [turnsInside] = useState(createTurns);
  const [progress] = useState(() => new Animated.Value(0));
  const [isShown, setIsShown] = useState(false);
  const closed = useEffectEvent(() => onClosed?.());
  const move = useEffectEvent(() => {
    if (open) moveTo(progress, 1, arrival);
    else moveTo(progress, 0, departure, () => setIsShown(false));
  });

  const needsTurn = open || isShown;
  useEffect(() => {
    if (needsTurn) return turns.take(() => setIsShown(true));
  }, [needsTurn, turns]);

  useEffect(() => {
    if (isShown) move();
    else if (!open) closed();
  }, [open, isShown]);

  if (!isShown) return null;
  return (
    <Turns value={turnsInside}>
      <Layer {...layer}>{children(progress)}</Layer>
    </Turns>
  );
}
