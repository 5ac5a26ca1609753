import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ZoomPages from './ZoomPages';
import type { Size } from './zoom';

interface Props {
  pictures: (string | undefined)[];
  start: number;
}

/** Renders the pictures once it has measured the room for them. */
export default function ZoomStage({ pictures, start }: Props) {
  const [index, setIndex] = useState(start);
  const [size, setSize] = useState<Size>();
  return (
    <View
      style={styles.all}
      onLayout={({ nativeEvent: { layout } }) =>
        setSize({ width: layout.width, height: layout.height })
      }
    >
      {size && (
        <ZoomPages
          key={`${size.width} ${size.height}`}
          pictures={pictures}
          size={size}
          index={index}
          onIndex={setIndex}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1, overflow: 'hidden' } });
