import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import { leave } from '@/components/header/leave';
import { slotLabels } from '@/components/returns/photoSlots';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import Loading from '@/kit/loading/Loading';
import { useIsUncovered } from '@/kit/modal/useIsUncovered';
import Page from '@/kit/page/Page';
import { usePersistedState } from '@/kit/page/persistedState';
import Picture from '@/kit/picture/Picture';
import { fillStyle } from '@/kit/picture/pictureProps';
import type { ScreenProps } from '@/navigation/params';
import type { OpenPhotos } from '@/platform/deviceServices';
import { photos } from '@/platform/photos';
import { useAppDispatch } from '@/store/hooks';
import { colors, dimensions, PrimaryText, PrimaryTextBold, radii, space } from '@/theme';
import { sendPhoto } from './sendPhoto';

const CAMERA_FAILED =
  'Kamera tidak dapat dibuka. Izinkan Domvela memakai kamera di pengaturan ponsel, atau pilih foto dari galeri.';
const FILE_FAILED = 'Foto ini tidak dapat dibaca. Pilih foto JPG atau PNG yang lain.';

/** Takes or picks one photo for a return or a review, and goes back while it is sent. */
export default function CameraPage({ navigation, route }: ScreenProps<'CameraPage'>) {
  const { data } = route.params ?? {};
  const dispatch = useAppDispatch();
  const [hasBegun, setHasBegun] = usePersistedState('has begun', () => false);
  // This page was restored: the phone may have ended the app to free memory for its camera.
  const [isRestored] = useState(hasBegun);
  const [file, setFile] = usePersistedState('file', () => '');
  const [readFile, setReadFile] = useState('');
  const isReading = file !== readFile;
  const [photo, setPhoto] = useState<string | null>(null);
  const [failure, setFailure] = useState('');
  const { take, pick, onLate } = photos;

  useEffect(() => {
    if (!file) return;
    let isNewest = true;
    const finish = (showResult: () => void) => {
      if (!isNewest) return;
      setReadFile(file);
      showResult();
    };
    photos.read(file).then(
      (image) => finish(() => setPhoto(image)),
      () => finish(() => setFailure(FILE_FAILED)),
    );
    return () => {
      isNewest = false;
    };
  }, [file]);

  const choose = async (openPhotos: OpenPhotos, failureText: string) => {
    setFailure('');
    const chosenFile = await openPhotos().catch(() => setFailure(failureText));
    if (chosenFile) setFile(chosenFile);
  };
  const openCamera = take && (() => choose(take, CAMERA_FAILED));
  const openGallery = () => choose(pick, FILE_FAILED);

  const isUncovered = useIsUncovered();
  const begin = useEffectEvent((isPersisted: boolean) => {
    if (isRestored) return onLate?.(setFile);
    if (isPersisted) openCamera?.();
    else setHasBegun(true);
  });
  useEffect(() => {
    if (isUncovered) return begin(hasBegun);
  }, [isUncovered, hasBegun]);

  const use = (chosenPhoto: string) => {
    // The second of two quick taps would send it twice.
    if (!navigation.isFocused()) return;
    dispatch(sendPhoto(chosenPhoto, data));
    leave(navigation);
  };

  return (
    <Page
      scroll
      style={styles.body}
      header={<HeaderComponent back navigation={navigation} />}
      footer={
        <>
          {photo && (
            <Button
              fullWidth
              title="Gunakan Foto"
              disabled={isReading}
              onPress={() => use(photo)}
            />
          )}
          {openCamera && (
            <Button
              fullWidth
              kind={photo ? 'outlined' : 'filled'}
              icon="camera"
              title={photo ? 'Ambil Ulang' : 'Ambil Foto'}
              onPress={openCamera}
            />
          )}
          <Button
            fullWidth
            kind={photo || openCamera ? 'outlined' : 'filled'}
            icon="image"
            title={openCamera ? 'Pilih dari Galeri' : photo ? 'Pilih Foto Lain' : 'Pilih Foto'}
            onPress={openGallery}
          />
        </>
      }
    >
      {data && 'origin' in data && (
        <PrimaryTextBold style={styles.title}>{slotLabels[data.imageIndex - 1]}</PrimaryTextBold>
      )}
      <View style={styles.frame}>
        {isReading ? (
          <Loading />
        ) : photo ? (
          <Picture
            path={photo}
            label="Foto yang dipilih"
            width={dimensions.width}
            style={fillStyle}
          />
        ) : (
          <Icon name="camera" size={64} color={colors.grey} />
        )}
      </View>
      {failure ? (
        <PrimaryText role="alert" style={[styles.text, styles.failure]}>
          {failure}
        </PrimaryText>
      ) : (
        <PrimaryText style={styles.text}>
          Pastikan foto terang, tidak buram, dan produk terlihat jelas.
        </PrimaryText>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  title: { fontSize: 16, textAlign: 'center' },
  // On low screens the text below has to be seen as well.
  frame: {
    width: '100%',
    flexGrow: 1,
    flexBasis: 160,
    maxHeight: 400,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radii.md,
    backgroundColor: colors.blueBackground,
  },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  failure: { color: colors.error },
});
