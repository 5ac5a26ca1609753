import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import Picture from '@/kit/picture/Picture';
import { openExternal } from '@/platform/openExternal';
import { dimensions, PrimaryText, SecondaryTextBold, shadow, space } from '@/theme';

interface Props {
  categoryImage: string;
  categoryName: string;
  categoryDescription: string;
  /** The address of the printed catalogue. */
  catalogUrl: string;
  buttonLabel?: string;
}

export default function CategoryCatalogueHeader({
  categoryImage,
  categoryName,
  categoryDescription,
  catalogUrl,
  buttonLabel = 'Unduh Katalog',
}: Props) {
  return (
    <View style={styles.card}>
      <Picture path={categoryImage} fit="cover" width={dimensions.width} style={styles.picture} />
      <View style={styles.texts}>
        <SecondaryTextBold role="heading" style={styles.name}>
          {categoryName}
        </SecondaryTextBold>
        <PrimaryText style={styles.description}>{categoryDescription}</PrimaryText>
        <Button fullWidth title={buttonLabel} onPress={() => openExternal(catalogUrl)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: 'white', ...shadow },
  picture: { width: '100%', height: dimensions.width * 0.4 },
  texts: { gap: space.sm, padding: space.lg },
  name: { fontSize: 18 },
  description: { fontSize: 14, lineHeight: 20 },
});
