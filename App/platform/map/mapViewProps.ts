import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import type { Position } from '../deviceServices';

export interface MapMarker {
  id: string;
  position: Position;
  /** What a screen reader calls the marker. */
  label: string;
  picture: ImageSourcePropType;
  width: number;
  height: number;
}

export interface MapViewProps {
  /** Where the map begins; a new one moves it there. */
  center: Position;
  /** How many degrees of latitude and longitude fit in; 0.05 when absent. */
  span?: number;
  markers?: MapMarker[];
  /** Begins with all markers in view. Those that move later don't move the map. */
  fitMarkers?: boolean;
  line?: { positions: Position[]; color: string; width?: number };
  /** The place that the shopper tapped. */
  onPress?: (position: Position) => void;
  /** The new middle after the shopper has moved the map. */
  onMove?: (center: Position) => void;
  style?: StyleProp<ViewStyle>;
}
