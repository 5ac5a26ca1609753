import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import HtmlView, { type HtmlStyles } from '@/kit/html/HtmlView';
import { pictureUrl } from '@/kit/picture/pictures';
import { colors, dimensions, PrimaryText, SecondaryTextBold, space } from '@/theme';
import Until from './Until';

interface Props {
  /** Shown when the back end sends no banner, or one that can't be loaded. */
  picture: ImageSourcePropType;
  banner?: string;
  title: string;
  until?: string;
  untilPattern?: string;
  /** HTML. */
  description?: string;
  /** Plain text, or HTML where `hasHtmlTerms` is set. */
  terms?: string;
  hasHtmlTerms?: boolean;
  /** Shown at the end. */
  children?: ReactNode;
}

const tagsStyles: HtmlStyles = {
  p: { fontSize: 14, lineHeight: 21 },
  li: { fontSize: 14, lineHeight: 21 },
};

/** All there is to read about a voucher. */
export default function VoucherArticle({
  picture,
  banner,
  title,
  until,
  untilPattern = 'DD MMMM YYYY[, pukul] HH:mm',
  description,
  terms,
  hasHtmlTerms,
  children,
}: Props) {
  const [failedBanner, setFailedBanner] = useState<string>();
  const showsBanner = banner && banner !== failedBanner;
  return (
    <>
      <Image
        source={
          showsBanner ? { uri: pictureUrl(banner, { width: dimensions.width * 2 }) } : picture
        }
        onError={() => setFailedBanner(banner)}
        style={styles.picture}
      />
      <View style={styles.head}>
        <SecondaryTextBold role="heading" style={styles.title}>
          {title}
        </SecondaryTextBold>
        <Until date={until} pattern={untilPattern} style={styles.until} />
      </View>
      {!!description && <HtmlView html={description} tagsStyles={tagsStyles} style={styles.part} />}
      {!!terms && (
        <View style={[styles.part, styles.terms]}>
          <SecondaryTextBold role="heading">Terms & conditions</SecondaryTextBold>
          {hasHtmlTerms ? (
            <HtmlView html={terms} tagsStyles={tagsStyles} />
          ) : (
            <PrimaryText style={styles.text}>{terms}</PrimaryText>
          )}
        </View>
      )}
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    height: 'auto',
    aspectRatio: 225 / 113,
    backgroundColor: colors.blueBackground,
  },
  head: { alignItems: 'center', gap: space.xs, padding: space.lg },
  title: { fontSize: 18, textAlign: 'center' },
  until: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
  part: { paddingHorizontal: space.lg, paddingBottom: space.lg },
  terms: {
    gap: space.sm,
    paddingTop: space.lg,
    borderTopWidth: 1,
    borderTopColor: colors.lightGrey,
  },
  text: { fontSize: 14, lineHeight: 21 },
});
