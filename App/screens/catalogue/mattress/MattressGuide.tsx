import { StyleSheet, View } from 'react-native';
import AppConfig from '@/config/AppConfig';
import { space } from '@/theme';
import CategoryCatalogueHeader from './CategoryCatalogueHeader';
import { mattressVariants } from './mattressVariants';
import VariantGuide from './VariantGuide';

/** A guide to choosing a mattress, shown above the list of mattresses. */
export default function MattressGuide() {
  return (
    <View style={styles.guide}>
      <CategoryCatalogueHeader
        categoryName="Matras"
        categoryDescription="Tidur Lebih Lelap dengan Koleksi Matras Terbaik"
        categoryImage="/v1/banner/kamar-tidur-960x384.webp"
        catalogUrl={`${AppConfig.imageURL}v1/katalog/matras.pdf`}
      />
      <VariantGuide variantList={mattressVariants} />
    </View>
  );
}

const styles = StyleSheet.create({
  guide: { gap: space.lg, paddingBottom: space.sm },
});
