import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import type { UpdateStatus } from '@/platform/deviceServices';
import getVersion from '@/platform/version';
import { PrimaryText, radii, SecondaryTextBold, shadow, space } from '@/theme';
import { pullUpdate } from './testers';

const words: Record<UpdateStatus, string> = {
  checking: 'Memeriksa pembaruan…',
  upToDate: 'Versi ini yang terbaru.',
  downloading: 'Mengunduh…',
  installing: 'Memasang…',
  installed: 'Terpasang.',
  ignored: 'Pembaruan belum dipasang.',
  error: 'Pembaruan gagal.',
};

/** Lets developers install the newest update, and shows its status. */
export default function CodepushDev() {
  const [status, setStatus] = useState<UpdateStatus>();
  const [isBusy, setIsBusy] = useState(false);

  const pull = async () => {
    setIsBusy(true);
    await pullUpdate(setStatus);
    setIsBusy(false);
  };

  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <SecondaryTextBold>{getVersion()}</SecondaryTextBold>
        <PrimaryText role="status">
          {status ? words[status] : 'Pembaruan untuk penguji'}
        </PrimaryText>
      </View>
      <Button small title="Perbarui" busy={isBusy} onPress={pull} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: 'white',
    ...shadow,
  },
  texts: { flex: 1, gap: space.xs },
});
