import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, dimensions, PrimaryText, radii, SecondaryTextMedium, space } from '@/theme';
import type { Service } from './servicePages';

/** A service; a tap shows or hides its details. */
export default function ServiceCard({ service }: { service: Service }) {
  const [isOpen, setIsOpen] = useState(false);
  const { title, icon, picture, paragraphs, points } = service;
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-label={title}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.head}
      >
        <Image source={icon} style={styles.icon} />
        <SecondaryTextMedium style={styles.title}>{title}</SecondaryTextMedium>
        <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} color={colors.secondary} />
      </Pressable>
      {isOpen && (
        <View style={styles.rest}>
          <Image source={picture} style={styles.picture} />
          {paragraphs.map((paragraph) => (
            <PrimaryText key={paragraph} style={styles.text}>
              {paragraph}
            </PrimaryText>
          ))}
          {points.map((point) => (
            <View key={point} style={styles.point}>
              <View style={styles.bullet} />
              <PrimaryText style={[styles.text, styles.pointText]}>{point}</PrimaryText>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const WIDTH = dimensions.width - 55;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: space.lg,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.md, padding: space.md },
  icon: { width: 55, height: 55, resizeMode: 'contain' },
  title: { flex: 1, fontSize: 15 },
  rest: { gap: space.sm, padding: space.md, paddingTop: 0 },
  picture: {
    width: WIDTH,
    height: dimensions.width * 0.32,
    maxWidth: '100%',
    alignSelf: 'center',
    borderRadius: 8,
  },
  text: { fontSize: 14, lineHeight: 21 },
  point: { flexDirection: 'row', gap: space.sm },
  bullet: {
    width: 6,
    height: 6,
    marginTop: 8,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: 3,
  },
  pointText: { flex: 1 },
});
