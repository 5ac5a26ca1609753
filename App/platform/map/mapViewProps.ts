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
  /** How many degrees of latitude and longitude are visible; 0.05 by default. */
  span?: number;
  markers?: MapMarker[];
  /** Begins with all markers in view. The map doesn't follow markers that move later. */
  fitMarkers?: boolean;
  line?: { positions: Position[]; color: string; width?: number };
  /** Called with the position that the shopper tapped. */
  onPress?: (position: Position) => void;
  /** Called with the new center after the shopper has moved the map. */
  onMove?: (center: Position) => void;
  style?: StyleProp<ViewStyle>;
}
