import { type ReactNode, useEffect, useState } from 'react';
import { type LayoutRectangle, Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import FadingModal from '@/kit/modal/FadingModal';
import { useInFront } from '@/kit/page/useInFront';
import { followPlaces, type Places } from './controls';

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
  const [layer, setLayer] = useState<ViewInstance | null>(null);
  const [width, setWidth] = useState(0);
  const [places, setPlaces] = useState<Places>({});
  const isInFront = useInFront();
  useEffect(() => {
    if (layer && width && isInFront) return followPlaces(layer, width, setPlaces);
  }, [layer, width, isInFront]);

  const place = entryOf(places, control);
  // Phones say of a page in motion where that began: beside the screen, if only in part.
  const isThere = !!place && place.x >= 0 && place.x + place.width <= width;

  return (
    <FadingModal
      label="Petunjuk"
      open={open}
      onRequestClose={onPress}
      onClosed={onClosed}
      style={styles.background}
    >
      <View
        ref={setLayer}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.all}
      >
        <Pressable role="button" aria-label={label} onPress={onPress} style={styles.all}>
          {isThere && children(place)}
        </Pressable>
      </View>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  background: { overflow: 'hidden' },
  all: { flex: 1 },
});
