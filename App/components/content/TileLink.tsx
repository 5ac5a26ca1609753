import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface Tile {
  title?: string;
  name?: string;
  url_key?: string;
  image?: string;
}

interface Props {
  tile: Tile;
  onPress: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A link around an editors' picture, with or without its name. */
export default function TileLink({ tile, onPress, children, style }: Props) {
  return (
    <Pressable
      role="link"
      aria-label={tile.title || tile.name || tile.url_key}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.8 } });
