import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { copyVoucher } from '@/components/voucher/copyVoucher';
import Button from '@/kit/controls/Button';
import HtmlView, { type HtmlStyles } from '@/kit/html/HtmlView';
import BottomSheetModal from '@/kit/modal/BottomSheetModal';
import { openContent } from '@/navigation/openContent';
import { eventType, itmSuperProperties, trackMixpanel } from '@/shop/analytics';
import {
  colors,
  fonts,
  PrimaryTextBold,
  PrimaryTextMedium,
  radii,
  SecondaryTextMedium,
  space,
} from '@/theme';
import { CampaignText } from '@/types/campaign';
import { type CampaignPartProps, currentContentOf } from '../../partProps';
import { buttonTarget } from './buttonTarget';
import TextButton from './TextButton';
import VoucherStrip from './VoucherStrip';
import { limitHtmlText, withOrder } from './wording';

const tagsStyles: HtmlStyles = {
  ins: { textDecorationLine: 'underline' },
  p: { fontFamily: fonts.medium, lineHeight: 20 },
  strong: { fontFamily: fonts.bold },
};

/** Not shown: the section below has this heading already. */
const REPEATED_TITLE = 'Ide & Inspirasi';

/** A text of a campaign, with a code to copy and a button that leads on. */
export default function TemplateText({ part, page }: CampaignPartProps) {
  const [isOpen, setIsOpen] = useState(false);
  const text = currentContentOf(CampaignText, part);
  if (!text) return null;
  const { marketplaceAcquisition: order, urlKey, micrositeName, callSnackbar } = page;
  const { title, codeVoucher, cta_title } = text;
  const html = withOrder(text.description ?? '', order);
  const isVoucher = part.name === 'voucher';

  const copy = (code: string) => {
    trackMixpanel(eventType.SALIN_KODE_VOUCHER, {
      'Voucher Code': code,
      Location: 'Microsite',
      'Page Name': urlKey,
      'Microsite Name': micrositeName,
    });
    copyVoucher(code, callSnackbar);
  };
  const openTarget = () => {
    const { itmData, ...target } = buttonTarget(text, page);
    itmSuperProperties(itmData);
    openContent(target);
    const name = cta_title || 'Lihat Selengkapnya';
    trackMixpanel(eventType.CLICK_ZIMO_BUTTON, { 'Button Name': name });
    trackMixpanel(eventType.LIHAT_SEMUA_BUTTON, {
      Location: 'Microsite',
      'Section Name': name,
      'Button Name': name,
    });
  };

  const backgroundColor = text.background_transparent
    ? 'transparent'
    : text.background_color || 'white';
  const headingIn = (color?: string) =>
    !!title &&
    title !== REPEATED_TITLE && (
      <PrimaryTextBold role="heading" style={[styles.title, { color: color || '#555761' }]}>
        {title}
      </PrimaryTextBold>
    );
  return (
    <View
      style={{
        padding: Number.parseInt(text.paddingContainer ?? '', 10) || 15,
        backgroundColor,
      }}
    >
      {headingIn(text.text_color)}
      {!!html && (
        <HtmlView
          html={isVoucher ? `${limitHtmlText(html, 350)} ...` : html}
          tagsStyles={tagsStyles}
          hasOwnStyles
          lines={isVoucher ? 5 : undefined}
        />
      )}
      {!!html && isVoucher && (
        <>
          <Pressable role="button" hitSlop={16} onPress={() => setIsOpen(true)} style={styles.more}>
            <PrimaryTextMedium style={styles.moreText}>Baca Selengkapnya</PrimaryTextMedium>
          </Pressable>
          <BottomSheetModal
            modalVisible={isOpen}
            onDismiss={() => setIsOpen(false)}
            label={title || 'Baca Selengkapnya'}
            backdropOpacity={0.3}
          >
            <View style={[styles.whole, { backgroundColor }]}>
              {/* The sheet lacks the page's background, on which the text may be white. */}
              {headingIn(text.background_transparent ? undefined : text.text_color)}
              <HtmlView
                html={html}
                tagsStyles={tagsStyles}
                hasOwnStyles={!text.background_transparent}
              />
            </View>
          </BottomSheetModal>
        </>
      )}
      {text.useVoucher && !!codeVoucher && (
        <View style={styles.below}>
          <VoucherStrip code={codeVoucher} onCopy={() => copy(codeVoucher)} />
        </View>
      )}
      {text.useVoucher && !!order?.voucherCode && (
        <View style={[styles.below, styles.orderVoucher]}>
          <SecondaryTextMedium style={styles.code}>{order.voucherCode}</SecondaryTextMedium>
          <Button
            small
            title="Salin"
            label={`Salin kode ${order.voucherCode}`}
            onPress={() => copy(order.voucherCode ?? '')}
            style={styles.copy}
          />
        </View>
      )}
      {text.use_button && (
        <View style={styles.below}>
          <TextButton
            title={cta_title || 'Lihat Selengkapnya'}
            color={text.button_color}
            size={text.button_size}
            onPress={openTarget}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8, fontSize: 16, lineHeight: 24 },
  more: { alignSelf: 'flex-start', marginTop: 4 },
  moreText: { fontSize: 14, color: colors.domvelaBlue },
  /** White words need their background in the sheet, too, from edge to edge. */
  whole: { margin: -space.lg, padding: space.lg },
  below: { marginTop: space.md },
  orderVoucher: { flexDirection: 'row', justifyContent: 'center', gap: space.sm },
  code: {
    paddingHorizontal: space.lg,
    borderWidth: 1,
    borderColor: colors.grey,
    borderRadius: radii.sm,
    lineHeight: 38,
  },
  copy: { width: 80, height: 40 },
});
