import { View } from 'react-native';
import type { ShownProps } from './shownProps';

/** Keeps what is out of sight in its place, but out of reach. */
export default function Shown({ isShown, children }: ShownProps) {
  return (
    <View aria-hidden={!isShown} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
