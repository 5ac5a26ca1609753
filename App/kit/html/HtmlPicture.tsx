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
 * Android tells the size that a picture was drawn in, in whole pixels, and draws it anew in each other
 * size. Who followed every pixel would never be done.
 */
const ROUNDED = 2;

/** As wide as there is room, and as high as the picture's proportions need. */
export default function HtmlPicture({ path, label, maxWidth, style }: Props) {
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  return (
    // Phones would give a picture with a `maxWidth` of its own the height for all the room.
    <View style={[{ width: '100%', maxWidth, overflow: 'hidden' }, style]}>
      <Picture
        path={path}
        label={label}
        width={maxWidth}
        onLoad={({ width, height }) => {
          if (Math.abs(width / aspectRatio - height) > ROUNDED) setAspectRatio(width / height);
        }}
        style={{ width: '100%', aspectRatio }}
      />
    </View>
  );
}
