import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ScanGuide from '@/components/inStore/ScanGuide';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import Notice from '@/kit/section/Notice';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { PrimaryText, space, TertiaryTextMedium } from '@/theme';
import ScanSheet from './ScanSheet';

interface Props {
  isBusy: boolean;
  onSubmit: (code: string) => void;
}

/** For codes that the camera can't read: a guide to scanning, and a field to type the code. */
export default function ManualEntry({ isBusy, onSubmit }: Props) {
  const [isGuideOpen, setIsGuideOpen] = useState(false);
  const [code, setCode] = useState('');
  const closeGuide = () => setIsGuideOpen(false);
  const submit = () => {
    onSubmit(code);
    trackMixpanel(eventType.MASUKKAN_KODE_PRODUCT, { 'Item ID': code });
  };
  return (
    <Notice>
      <PrimaryText style={styles.text}>Kesulitan dalam scan barcode?</PrimaryText>
      <PrimaryText style={styles.text}>
        <TertiaryTextMedium role="link" onPress={() => setIsGuideOpen(true)} style={styles.link}>
          Lihat petunjuk
        </TertiaryTextMedium>
        {' atau Input manual '}
      </PrimaryText>
      <View style={styles.row}>
        <View style={styles.field}>
          <TextField
            label="Kode produk"
            placeholder="Masukkan kode produk"
            takes="code"
            value={code}
            onChangeText={setCode}
            enterKeyHint="search"
            onSubmitEditing={code ? submit : undefined}
          />
        </View>
        <Button
          title="Submit"
          busy={isBusy}
          disabled={!code}
          onPress={submit}
          style={styles.submit}
        />
      </View>
      <ScanSheet
        title="Panduan scan produk"
        open={isGuideOpen}
        onClose={closeGuide}
        action="Mengerti"
        onAction={closeGuide}
      >
        <ScanGuide />
      </ScanSheet>
    </Notice>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: space.md, marginTop: space.xs },
  field: { flex: 1 },
  submit: { alignSelf: 'flex-end' },
});
