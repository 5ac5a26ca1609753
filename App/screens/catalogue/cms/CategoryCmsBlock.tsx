import { StyleSheet, View } from 'react-native';
import CategoryHeaderDescription from '@/components/content/CategoryHeaderDescription';
import CmsTiles from '@/components/content/CmsTiles';
import type { BlockPlace } from '@/components/content/cmsTile';
import Lottie from '@/kit/animation/Lottie';
import { space } from '@/theme';
import type { CmsBlockDetail } from '@/types/content';
import MattressGuide from '../mattress/MattressGuide';
import { useCmsBlock } from './useCmsBlock';

interface Props extends BlockPlace {
  /** The block, if the page has loaded it already. */
  cmsParam?: { data?: CmsBlockDetail | null };
  /** "klom" loads the block from the service of the sister brand. */
  from?: string;
}

const SHOWN = 10;
const MATTRESSES = 'bed-dan-bath/aksesoris-tempat-tidur/matras';

/** The editors' content above a product list: banners, a guide, links to narrower lists. */
export default function CategoryCmsBlock({
  urlKey,
  companyCode = '',
  cmsParam,
  itmData,
  from,
}: Props) {
  const { data, fetching } = useCmsBlock(cmsParam ? '' : urlKey, companyCode, from);
  const block = cmsParam?.data ?? data;
  if (Number(block?.status) !== SHOWN) return null;
  const { header_description = [], content = [], page_layout } = block ?? {};
  return (
    <View style={styles.block}>
      {header_description.length > 0 && (
        <CategoryHeaderDescription
          headerdescription={header_description}
          companyCode={companyCode}
        />
      )}
      {!header_description.length && urlKey?.includes(MATTRESSES) && <MattressGuide />}
      {fetching ? (
        <Lottie />
      ) : (
        <CmsTiles tiles={content} layout={page_layout} place={{ urlKey, companyCode, itmData }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The tiles fly in from below and would cover the products.
  block: { gap: space.sm, paddingVertical: space.sm, overflow: 'hidden' },
});
