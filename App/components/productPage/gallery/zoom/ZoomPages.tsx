import { useState } from 'react';
import { Animated, PixelRatio, StyleSheet } from 'react-native';
import Picture from '@/kit/picture/Picture';
import { deviceDetails } from '@/platform/deviceDetails';
import TouchSurface from './TouchSurface';
import { usePictureMoves } from './usePictureMoves';
import ZoomControls from './ZoomControls';
import type { Size } from './zoom';

interface Props {
  pictures: (string | undefined)[];
  size: Size;
  /**
   * The position in the row of pictures. A row without ends repeats the pictures, so the position
   * may be larger than their number, or negative.
   */
  index: number;
  onIndex: (index: number) => void;
}

/** The side of the picture that is requested once the shopper zooms in, in pixels. */
const SHARP_SIDE = 2400;

export default function ZoomPages({ pictures, size, index, onIndex }: Props) {
  const count = pictures.length;
  const hasEnds = count < 2 || deviceDetails.system === 'ios';
  const isInRow = (position: number) => !hasEnds || (position >= 0 && position < count);
  const pictureIndexAt = (position: number) => ((position % count) + count) % count;
  const [zoomedPosition, setZoomedPosition] = useState<number>();
  const { values, goTo, zoomBy, onTouch, onWheel } = usePictureMoves({
    size,
    index,
    ends: hasEnds ? [0, count - 1] : undefined,
    onIndex,
    onZoom: () => setZoomedPosition(index),
  });
  const side = Math.min(size.width, size.height);
  const { x, y, scale } = values;

  return (
    <>
      <TouchSurface size={size} onTouch={onTouch} onWheel={onWheel}>
        <Animated.View
          style={[StyleSheet.absoluteFill, { transform: [{ translateX: x }, { translateY: y }] }]}
        >
          {[index - 1, index, index + 1].filter(isInRow).map((position) => {
            const pictureIndex = pictureIndexAt(position);
            const path = pictures[pictureIndex];
            return (
              <Animated.View
                key={position}
                aria-hidden={position !== index}
                style={[
                  styles.page,
                  size,
                  { left: position * size.width },
                  position === index && { transform: [{ scale }] },
                ]}
              >
                <Picture
                  path={path}
                  width={side}
                  height={side}
                  label={`Foto ${pictureIndex + 1}`}
                />
                {zoomedPosition === position && (
                  <Picture
                    path={path}
                    side={SHARP_SIDE}
                    style={[styles.sharp, sharpOver(side, size)]}
                  />
                )}
              </Animated.View>
            );
          })}
        </Animated.View>
      </TouchSurface>
      <ZoomControls
        title={`${pictureIndexAt(index) + 1}/${count}`}
        onPrevious={isInRow(index - 1) ? () => goTo(index - 1) : undefined}
        onNext={isInRow(index + 1) ? () => goTo(index + 1) : undefined}
        zoomBy={zoomBy}
      />
    </>
  );
}

/**
 * The sharp picture covers the smaller one. To save memory, phones load a picture only as large as
 * its layout, so this one is laid out at full size and scaled down.
 */
function sharpOver(side: number, { width, height }: Size) {
  const fullSize = SHARP_SIDE / PixelRatio.get();
  return {
    left: (width - fullSize) / 2,
    top: (height - fullSize) / 2,
    width: fullSize,
    height: fullSize,
    transform: [{ scale: side / fullSize }],
  };
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, alignItems: 'center', justifyContent: 'center' },
  sharp: { position: 'absolute', backgroundColor: 'transparent' },
});
