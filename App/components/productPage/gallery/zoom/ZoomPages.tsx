import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import Picture from '@/components/kit/picture/Picture';
import TouchSurface from './TouchSurface';
import { usePictureMoves } from './usePictureMoves';
import ZoomControls from './ZoomControls';
import type { Size } from './zoom';

interface Props {
  pictures: (string | undefined)[];
  size: Size;
  index: number;
  onIndex: (index: number) => void;
}

/** What the picture service is asked for once a picture is larger than the screen. */
const SHARP = 2400;

export default function ZoomPages({ pictures, size, index, onIndex }: Props) {
  const [zoomed, setZoomed] = useState<number>();
  const { values, goTo, zoomBy, onTouch, onWheel } = usePictureMoves({
    size,
    index,
    count: pictures.length,
    onIndex,
    onZoom: () => setZoomed(index),
  });
  const side = Math.min(size.width, size.height);
  const { x, y, scale } = values;

  return (
    <>
      <TouchSurface size={size} onTouch={onTouch} onWheel={onWheel}>
        <Animated.View
          style={[StyleSheet.absoluteFill, { transform: [{ translateX: x }, { translateY: y }] }]}
        >
          {pictures.map(
            (path, place) =>
              Math.abs(place - index) <= 1 && (
                <Animated.View
                  key={path ?? ''}
                  aria-hidden={place !== index}
                  style={[
                    styles.page,
                    size,
                    { left: place * size.width },
                    place === index && { transform: [{ scale }] },
                  ]}
                >
                  <Picture path={path} width={side} height={side} label={`Foto ${place + 1}`} />
                  {zoomed === place && (
                    <Picture path={path} side={SHARP} style={[styles.sharp, sideOf(side, size)]} />
                  )}
                </Animated.View>
              ),
          )}
        </Animated.View>
      </TouchSurface>
      <ZoomControls index={index} count={pictures.length} goTo={goTo} zoomBy={zoomBy} />
    </>
  );
}

/** Lies on the picture that is there already. */
const sideOf = (side: number, { width, height }: Size) => ({
  left: (width - side) / 2,
  top: (height - side) / 2,
  width: side,
  height: side,
});

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, alignItems: 'center', justifyContent: 'center' },
  sharp: { position: 'absolute', backgroundColor: 'transparent' },
});
