import type { Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import HtmlView, { type HtmlStyles } from '@/kit/html/HtmlView';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import Snackbar from '@/kit/page/Snackbar';
import { useMessages } from '@/kit/page/useMessages';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { colors, fonts, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import type { HeaderButton, HeaderTerms } from '@/types/content';
import { copyVoucher } from '../voucher/copyVoucher';
import ContentButton from './ContentButton';

interface Props {
  ref: Ref<EasyModalRef>;
  terms: HeaderTerms;
  /** The kind of page that shows the sheet, for analytics. */
  location?: 'Microsite';
  onButton?: (button: HeaderButton) => void;
}

const tagsStyles: HtmlStyles = {
  ins: { textDecorationLine: 'underline' },
  li: { width: '90%', fontFamily: fonts.medium },
  strong: { fontFamily: fonts.bold },
  b: { fontFamily: fonts.bold },
  img: { alignSelf: 'center' },
};

/** The terms of a promotion, with its code to copy. */
export default function TermsSheet({ ref, terms, location, onButton }: Props) {
  const { snackbar, tell } = useMessages();
  const { tncTitle, tncDescription = [], voucher, button } = terms;
  const copy = (code: string) => {
    trackMixpanel(eventType.TNC_BUTTON_SALIN_KODE, {
      'Page Title': tncTitle ?? '',
      Code: code,
      ...(location && { Location: location }),
    });
    copyVoucher(code, tell);
  };
  return (
    <EasyModal ref={ref} close withPadding title={tncTitle} size={90}>
      <ScrollView contentContainerStyle={styles.content}>
        {!!voucher && (
          <View style={styles.coupon}>
            <View style={styles.words}>
              <PrimaryText style={styles.label}>Kode Promo</PrimaryText>
              <SecondaryTextBold style={styles.code}>{voucher}</SecondaryTextBold>
            </View>
            <IconButton
              icon="copy"
              label={`Salin kode ${voucher}`}
              color={colors.secondary}
              hitSlop={16}
              onPress={() => copy(voucher)}
            />
          </View>
        )}
        {!!tncDescription[0] && <HtmlView html={tncDescription[0]} tagsStyles={tagsStyles} />}
        {onButton && <ContentButton button={button} onPress={onButton} />}
      </ScrollView>
      <Snackbar ref={snackbar} />
    </EasyModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.lg, padding: space.lg },
  coupon: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
    padding: space.lg,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.secondary,
    borderRadius: radii.md,
    backgroundColor: colors.lightBlue,
  },
  words: { flexShrink: 1 },
  label: { fontSize: 12 },
  code: { fontSize: 18 },
});
