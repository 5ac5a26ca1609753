import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewInstance } from 'react-native';
import { type CellProps, reportSize } from './cellSize';
import { noteRow } from './rowOrder';

/**
 * The frame of a row, whose size a `ResizeObserver` reports. A `View` with `onLayout` would measure
 * each row by itself, and so make the browser lay out the whole page once for each row, just while
 * the shopper scrolls.
 */
export default function ListCell({ index, ref, onLayout, ...props }: CellProps) {
  const cell = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => cell.current as ViewInstance);
  const reportRect = useEffectEvent(({ x, y, width, height }: DOMRectReadOnly) => {
    const nativeEvent = { layout: { x, y, width, height } } as LayoutChangeEvent['nativeEvent'];
    reportSize({ nativeEvent }, onLayout);
  });
  useEffect(() => {
    const observer = new ResizeObserver((sizes) => {
      for (const { contentRect } of sizes) reportRect(contentRect);
    });
    observer.observe(cell.current as unknown as Element);
    return () => observer.disconnect();
  }, []);
  useEffect(() => {
    if (index !== undefined) noteRow(cell.current as unknown as Element, index);
  }, [index]);
  return <View ref={cell} {...props} />;
}
