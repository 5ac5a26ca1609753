import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewInstance } from 'react-native';
import { type CellProps, tellSize } from './cellSize';
import { noteRow } from './rowOrder';

/**
 * The frame of a row, whose size the browser reports. With `onLayout`, a `View` would measure each
 * row once more, and for each the whole page would be laid out again, just while the shopper
 * scrolls.
 */
export default function ListCell({ index, ref, onLayout, ...props }: CellProps) {
  const cell = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => cell.current as ViewInstance);
  const tell = useEffectEvent(({ x, y, width, height }: DOMRectReadOnly) => {
    const nativeEvent = { layout: { x, y, width, height } } as LayoutChangeEvent['nativeEvent'];
    tellSize({ nativeEvent }, onLayout);
  });
  useEffect(() => {
    const observer = new ResizeObserver((sizes) => {
      for (const { contentRect } of sizes) tell(contentRect);
    });
    observer.observe(cell.current as unknown as Element);
    return () => observer.disconnect();
  }, []);
  useEffect(() => {
    if (index !== undefined) noteRow(cell.current as unknown as Element, index);
  }, [index]);
  return <View ref={cell} {...props} />;
}
