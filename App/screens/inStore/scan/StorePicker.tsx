import { StyleSheet } from 'react-native';
import StoreLocation from '@/components/inStore/StoreLocation';
import FadingModal from '@/kit/modal/FadingModal';
import Notice from '@/kit/section/Notice';
import { PrimaryText, SecondaryTextBold, TertiaryTextMedium } from '@/theme';

interface Props {
  open: boolean;
  onChange: (open: boolean) => void;
}

/** Lets a shopper who finds no QR code choose the store from a list. */
export default function StorePicker({ open, onChange }: Props) {
  const close = () => onChange(false);
  return (
    <>
      <Notice>
        <PrimaryText style={styles.text}>Tidak menemukan Kode QR toko?</PrimaryText>
        <PrimaryText style={styles.text}>
          <SecondaryTextBold>Aktifkan GPS</SecondaryTextBold>
          {' Anda dan '}
          <TertiaryTextMedium role="link" onPress={() => onChange(true)} style={styles.link}>
            klik disini
          </TertiaryTextMedium>
        </PrimaryText>
      </Notice>
      <FadingModal label="Pilih Store" open={open} onRequestClose={close} style={styles.page}>
        <StoreLocation setParentState={close} />
      </FadingModal>
    </>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  page: { backgroundColor: 'white' },
});
