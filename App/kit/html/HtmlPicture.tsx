import { useState } from 'react';
import { View } from 'react-native';
import Picture from '../picture/Picture';
import type { HtmlStyle } from './styles';

interface Props {
  path?: string;
  label?: string;
  maxWidth: number;
  style: HtmlStyle;
}

/**
 * Android reports the size that a picture was drawn in, rounded to whole pixels. If each small
 * difference changed the size, the picture would be drawn again and again without end.
 */
const TOLERANCE = 2;

/** As wide as there is room, and as high as the picture's proportions need. */
export default function HtmlPicture({ path, label, maxWidth, style }: Props) {
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  return (
    // With `maxWidth` on the picture, phones would make it as high as the whole width needs.
    <View style={[{ width: '100%', maxWidth, overflow: 'hidden' }, style]}>
      <Picture
        path={path}
        label={label}
        width={maxWidth}
        onLoad={({ width, height }) => {
          if (Math.abs(width / aspectRatio - height) > TOLERANCE) setAspectRatio(width / height);
        }}
        style={{ width: '100%', aspectRatio }}
      />
    </View>
  );
}
