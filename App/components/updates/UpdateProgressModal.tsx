import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import FadingModal from '@/kit/modal/FadingModal';
import { useAppDimensions } from '@/kit/page/useAppDimensions';
import ProgressBar from '@/kit/progress/ProgressBar';
import { showToast } from '@/kit/toast/toasts';
import { updates } from '@/platform/updates';
import { PrimaryText, PrimaryTextBold, space } from '@/theme';
import { messageAt, runUpdate } from './updateSteps';

/** The picture's height divided by its width. */
const RATIO = 2532 / 1170;

/** Installs an update that the app can't go on without, and shows how far it is. */
export default function UpdateProgressModal({
  isCodepushMandatory = false,
}: {
  isCodepushMandatory?: boolean;
}) {
  const { bottom } = useSafeAreaInsets();
  const appSize = useAppDimensions();
  const [isShown, setIsShown] = useState(isCodepushMandatory);
  const [progress, setProgress] = useState(0);
  const message = messageAt(progress);
  const percent = Math.round(progress * 100);

  useEffect(() => {
    if (!isCodepushMandatory) return;
    runUpdate(updates, {
      show: setIsShown,
      progress: setProgress,
      failed: () => showToast('Pembaruan belum berhasil. Kami coba lagi nanti.'),
    });
  }, [isCodepushMandatory]);

  return (
    <FadingModal label="Memperbarui aplikasi" open={isShown} isStill style={styles.page}>
      <Image
        source={require('@/assets/images/domvela/splash_screen2.jpg')}
        style={[styles.picture, { height: Math.max(appSize.height, appSize.width * RATIO) }]}
      />
      <View style={[styles.foot, { bottom: 56 + bottom }]}>
        <PrimaryText role="status" style={styles.message}>
          {message}
        </PrimaryText>
        <ProgressBar label="Pembaruan" percent={percent} color="#F4B930" style={styles.bar} />
        <PrimaryTextBold style={styles.percent}>{percent}%</PrimaryTextBold>
      </View>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  // A low screen cuts off the top of the picture: the texts need the room below the sofa.
  picture: { position: 'absolute', bottom: 0, width: '100%' },
  foot: { position: 'absolute', left: 25, right: 25, gap: space.md },
  message: { color: 'white', fontSize: 12, textAlign: 'center' },
  bar: { height: 8, borderRadius: 6, backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  percent: { color: 'white', fontSize: 16, textAlign: 'center' },
});
