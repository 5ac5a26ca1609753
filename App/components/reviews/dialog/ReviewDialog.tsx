import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import FadingModal from '@/kit/modal/FadingModal';
import AboveKeyboard from '@/kit/page/AboveKeyboard';
import { SecondaryTextBold, space } from '@/theme';

interface Props {
  open: boolean;
  onClose: () => void;
  onClosed: () => void;
  /** Stays visible below the scrolling content. */
  footer: ReactNode;
  children: ReactNode;
}

const TITLE = 'Ulasan produk';

/** The card in which a review is written or read. */
export default function ReviewDialog({ open, onClose, onClosed, footer, children }: Props) {
  return (
    <FadingModal
      label={TITLE}
      open={open}
      onRequestClose={onClose}
      onClosed={onClosed}
      style={styles.dim}
    >
      <AboveKeyboard style={styles.place}>
        <View style={styles.card}>
          <View style={styles.head}>
            <View style={styles.blank} />
            <SecondaryTextBold role="heading" style={styles.title}>
              {TITLE}
            </SecondaryTextBold>
            <IconButton icon="close" label="Tutup" size={24} hitSlop={10} onPress={onClose} />
          </View>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
            {children}
          </ScrollView>
          <View style={styles.footer}>{footer}</View>
        </View>
      </AboveKeyboard>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.xl },
  card: {
    width: '100%',
    maxWidth: 350,
    maxHeight: '88%',
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: 'white',
  },
  head: { flexDirection: 'row', alignItems: 'center', padding: space.lg },
  blank: { width: 24 },
  title: { flex: 1, fontSize: 16, textAlign: 'center' },
  body: { gap: space.lg, paddingHorizontal: space.lg, paddingBottom: space.sm },
  footer: { gap: space.sm, padding: space.lg, paddingTop: space.sm },
});
