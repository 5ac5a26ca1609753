import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { colors, radii, space } from '@/theme';
import Icon from '../../icon/Icon';
import Picture from '../../Picture';
import type { Gallery } from '../galleryEntries';

interface Props extends Gallery {
  index: number;
  onSelect: (index: number) => void;
}

const SIDE = 44;

export default function GalleryThumbs({ pictures, videos, index, onSelect }: Props) {
  const thumbs = [
    ...pictures.map((path, place) => ({
      name: `Foto ${place + 1}`,
      content: <Picture path={path} width={SIDE} height={SIDE} fit="cover" />,
    })),
    ...videos.map((_, place) => ({
      name: `Video ${place + 1}`,
      content: <Icon name="play" size={20} color={colors.secondary} />,
    })),
  ];
  if (thumbs.length < 2) return <View style={styles.list} />;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.row}
    >
      {thumbs.map(({ name, content }, place) => (
        <Pressable
          key={name}
          role="button"
          aria-label={name}
          aria-current={place === index}
          onPress={() => onSelect(place)}
          style={[styles.thumb, place === index && styles.current]}
        >
          {content}
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { gap: space.xs },
  thumb: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE + 4,
    height: SIDE + 4,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: radii.sm,
    backgroundColor: colors.lightBlue,
  },
  current: { borderColor: colors.domvelaBlue },
});
