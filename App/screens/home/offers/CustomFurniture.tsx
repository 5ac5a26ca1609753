import { Image, Pressable, ScrollView, StyleSheet } from 'react-native';
import { Navigate } from '@/navigation/NavigationService';
import { colors, PrimaryTextMedium, radii, space } from '@/theme';
import { customFurniture } from './officialStores';

/** Kinds of furniture made to measure; each opens a page of the web site. */
export default function CustomFurniture() {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {customFurniture.map(({ title, picture, formURL }) => (
        <Pressable
          key={title}
          role="link"
          onPress={() => Navigate('WebViewPage', { pageData: { formURL, title } })}
          style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
        >
          <Image source={picture} style={styles.picture} />
          <PrimaryTextMedium style={styles.title}>{title}</PrimaryTextMedium>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: space.md, paddingHorizontal: space.lg },
  tile: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  pressed: { opacity: 0.8 },
  picture: { width: 136, height: 204 },
  title: { padding: space.sm, fontSize: 13, textAlign: 'center' },
});
