import { Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import type { IconName } from '@/kit/icon/paths';
import { colors, PrimaryText, SecondaryTextMedium, space } from '@/theme';
import { goToPCP } from './categoryLinks';

interface Props {
  brand?: string;
  /** The key of the list with the brand's products. */
  urlKey?: string;
  shipper?: string;
}

function Fact({
  title,
  icon,
  name,
  isLink,
}: Record<'title' | 'name', string> & { icon: IconName; isLink?: boolean }) {
  return (
    <>
      <PrimaryText style={styles.title}>{title}</PrimaryText>
      <View style={styles.line}>
        <Icon name={icon} size={16} color={colors.tertiary} />
        <SecondaryTextMedium style={[styles.name, isLink && styles.link]}>
          {name}
        </SecondaryTextMedium>
      </View>
    </>
  );
}

/** The product's brand, and who delivers it. */
export default function BrandLine({ brand, urlKey = '', shipper }: Props) {
  return (
    <View style={styles.row}>
      {!!brand && (
        <Pressable
          role={urlKey ? 'link' : undefined}
          aria-label={`verified brand ${brand}`}
          disabled={!urlKey}
          onPress={() => goToPCP(urlKey)}
          style={styles.fact}
        >
          <Fact title="verified brand" icon="check-circle" name={brand} isLink={!!urlKey} />
        </Pressable>
      )}
      {!!shipper && (
        <View style={styles.fact}>
          <Fact title="dikirim oleh" icon="package" name={shipper} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.lg },
  fact: { flex: 1, gap: space.xs },
  title: { fontSize: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  name: { flexShrink: 1, fontSize: 14 },
  link: { textDecorationLine: 'underline' },
});
