import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import { entryOf } from '@/basics/entryOf';
import FadingModal from '@/kit/modal/FadingModal';
import { placesIn } from './controls';

interface Props {
  open: boolean;
  /** The name of the control to explain, as given to `pointable`. */
  control: string;
  /** What a screen reader reads for the layer, which is a single button. */
  label: string;
  onPress: () => void;
  onClosed?: () => void;
  /** Renders the dimmed layer; a `Light` in it leaves the control lit. */
  children: (place: LayoutRectangle) => ReactNode;
}

/** Dims the screen to explain one control; a tap anywhere continues. */
export default function Spotlight({ open, control, label, onPress, onClosed, children }: Props) {
  const [places, setPlaces] = useState<Record<string, LayoutRectangle>>({});
  const place = entryOf(places, control);

  // Runs again whenever the window, and so the layer, changes its size.
  const measureControls = ({ nativeEvent }: LayoutChangeEvent) => {
    placesIn(nativeEvent.layout.width).then(setPlaces);
  };

  return (
    <FadingModal
      label="Petunjuk"
      open={open}
      onRequestClose={onPress}
      onClosed={onClosed}
      style={styles.background}
    >
      <View onLayout={measureControls} style={styles.all}>
        <Pressable role="button" aria-label={label} onPress={onPress} style={styles.all}>
          {place && children(place)}
        </Pressable>
      </View>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  background: { overflow: 'hidden' },
  all: { flex: 1 },
});
