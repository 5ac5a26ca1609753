import { View } from 'react-native';
import { type CellProps, reportSize } from './cellSize';

/** The frame of a row in a `LongList`. */
export default function ListCell({ index: _, onLayout, ...props }: CellProps) {
  return <View {...props} onLayout={(event) => reportSize(event, onLayout)} />;
}
