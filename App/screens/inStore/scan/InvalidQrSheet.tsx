import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Button from '@/components/kit/controls/Button';
import EasyModal, { type EasyModalRef } from '@/components/kit/modal/EasyModal';
import Notice from '@/components/kit/section/Notice';
import { PrimaryText, SecondaryTextBold, space } from '@/theme';

interface Props {
  open: boolean;
  onClose: () => void;
}

/** A code that belongs to no store. */
export default function InvalidQrSheet({ open, onClose }: Props) {
  const sheet = useRef<EasyModalRef>(null);
  useEffect(() => {
    sheet.current?.setModal(open);
  }, [open]);
  return (
    <EasyModal ref={sheet} size={55} label="Kode QR tidak valid" closeMethod={onClose}>
      <View style={styles.content}>
        <SecondaryTextBold role="heading" style={styles.title}>
          Kode QR tidak valid
        </SecondaryTextBold>
        <Image
          source={require('@/assets/images/new-retail/qr-code-not-found.webp')}
          style={styles.picture}
        />
        <Notice>
          <PrimaryText style={styles.text}>
            Pastikan Anda melakukan scan kode QR toko di lokasi Anda saat ini.
          </PrimaryText>
        </Notice>
        <Button fullWidth title="Coba Lagi" onPress={onClose} />
      </View>
    </EasyModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: space.lg, padding: space.lg },
  title: { fontSize: 18 },
  picture: { width: 160, height: 160, resizeMode: 'contain' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});
