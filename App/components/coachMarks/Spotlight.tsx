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
  /** The control that is spoken of, by the name under which it is `pointable`. */
  control: string;
  /** What a screen reader says of the one button that the whole layer is. */
  label: string;
  onPress: () => void;
  onClosed?: () => void;
  /** Draws over the control: a `Light` leaves it lit. */
  children: (place: LayoutRectangle) => ReactNode;
}

/** Dims the screen to speak of one control; a tap anywhere goes on. */
export default function Spotlight({ open, control, label, onPress, onClosed, children }: Props) {
  const [places, setPlaces] = useState<Record<string, LayoutRectangle>>({});
  const place = entryOf(places, control);

  // Whenever the window changes, the layer does.
  const look = ({ nativeEvent }: LayoutChangeEvent) => {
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
      <View onLayout={look} style={styles.all}>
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
