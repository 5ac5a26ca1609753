import type { PointerEvent } from 'react-native';

export function hovering(tell: (isOver: boolean) => void) {
  // A finger counts as a pointer too.
  const when =
    (isOver: boolean) =>
    ({ nativeEvent }: PointerEvent) => {
      if (nativeEvent.pointerType === 'mouse') tell(isOver);
    };
  return { onPointerEnter: when(true), onPointerLeave: when(false) };
}
