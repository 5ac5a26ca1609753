import { StyleSheet, View } from 'react-native';
import HtmlView, { type HtmlElement } from '@/kit/html/HtmlView';
import { htmlTagStyles } from '@/kit/html/htmlTagStyles';
import {
  colors,
  dimensions,
  PrimaryText,
  SecondaryTextBold,
  SecondaryTextMedium,
  space,
} from '@/theme';
import VideoPlayer from '../gallery/VideoPlayer';
import { embeddedVideo } from '../gallery/videos';
import { useProductDetail } from '../page/ProductDetailContext';
import SpecificationList from './SpecificationList';
import { factsOf } from './specification';

interface Props {
  /** The store's own product page doesn't show the weight. */
  hideWeight?: boolean;
}

/** The specification, the description and further facts of a product. */
export default function ContentSpec({ hideWeight }: Props) {
  const { payload, activeVariant } = useProductDetail();
  if (!payload) return null;
  const description = payload.description_mobile || payload.description;
  const iframe = ({ attributes }: HtmlElement) => {
    const id = embeddedVideo(attributes.src);
    const { width } = dimensions;
    const poster = { path: activeVariant?.images?.[0]?.image_url, width, height: width };
    return id && <VideoPlayer id={id} poster={poster} style={styles.video} />;
  };
  return (
    <View style={styles.section}>
      <SecondaryTextBold role="heading" style={styles.title}>
        Detail Produk & Spesifikasi
      </SecondaryTextBold>
      {!!payload.specification && (
        <SpecificationList
          spesification={payload.specification}
          attributes={payload.attributes}
          additional_attributes={payload.additional_attributes}
        />
      )}
      {!!description && (
        <HtmlView
          html={description}
          tagsStyles={htmlTagStyles.HTMLPDPTagStyles}
          renderers={{ iframe }}
        />
      )}
      <View>
        {factsOf(payload, activeVariant, hideWeight).map(({ label, value }) => (
          <View key={label} accessible style={styles.fact}>
            <PrimaryText style={styles.label}>{label}</PrimaryText>
            <SecondaryTextMedium style={styles.value}>{value}</SecondaryTextMedium>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: space.sm, paddingVertical: space.lg },
  title: { fontSize: 16 },
  video: { width: '100%', aspectRatio: 16 / 9, marginBottom: space.lg },
  fact: {
    flexDirection: 'row',
    gap: space.md,
    paddingVertical: space.md,
    borderTopWidth: 1,
    borderTopColor: colors.lightGrey,
  },
  label: { width: '40%', fontSize: 14 },
  value: { flex: 1, fontSize: 14 },
});
