import { Image, Pressable, StyleSheet, View } from 'react-native';
import { space } from '@/theme';

const faces = [
  { name: 'Sangat buruk', picture: require('@/assets/images/domvela/Rating/rating1.png') },
  { name: 'Buruk', picture: require('@/assets/images/domvela/Rating/rating2.png') },
  { name: 'Cukup', picture: require('@/assets/images/domvela/Rating/rating3.png') },
  { name: 'Baik', picture: require('@/assets/images/domvela/Rating/rating4.png') },
  { name: 'Sangat baik', picture: require('@/assets/images/domvela/Rating/rating5.png') },
];

interface Props {
  /** From 1 to 5; 0 until one is chosen. */
  rating: number;
  onRate: (rating: number) => void;
}

export default function Faces({ rating, onRate }: Props) {
  return (
    <View role="radiogroup" aria-label="Penilaian" style={styles.faces}>
      {faces.map(({ name, picture }, index) => {
        const isChosen = rating === index + 1;
        return (
          <Pressable
            key={name}
            role="radio"
            aria-label={name}
            aria-checked={isChosen}
            hitSlop={8}
            onPress={() => onRate(index + 1)}
          >
            <Image source={picture} style={[styles.face, isChosen && styles.chosen]} />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: space.sm },
  face: { width: 40, height: 40, opacity: 0.6 },
  chosen: { opacity: 1, transform: [{ scale: 1.2 }] },
});
