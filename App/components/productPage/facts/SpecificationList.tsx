import { useState } from 'react';
import { StyleSheet } from 'react-native';
import HtmlView from '@/kit/html/HtmlView';
import { htmlTagStyles } from '@/kit/html/htmlTagStyles';
import { TertiaryTextMedium } from '@/theme';
import type { Product } from '@/types/product';
import { asList, furtherLines } from './specification';

interface Props extends Pick<Product, 'attributes' | 'additional_attributes'> {
  /** HTML; the main properties. */
  spesification: string;
}

/** The main properties first; the others on demand. */
export default function SpecificationList({ spesification, ...otherFacts }: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  const moreHtml = furtherLines(otherFacts);
  const html = `${spesification}${isExpanded ? moreHtml : ''}`;
  return (
    <>
      <HtmlView html={asList(html)} tagsStyles={htmlTagStyles.HTMLPDPTagStyles} />
      {!!moreHtml && !isExpanded && (
        <TertiaryTextMedium role="button" onPress={() => setIsExpanded(true)} style={styles.more}>
          Selengkapnya
        </TertiaryTextMedium>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  more: { alignSelf: 'flex-start', marginTop: -12, paddingVertical: 12, fontSize: 14 },
});
