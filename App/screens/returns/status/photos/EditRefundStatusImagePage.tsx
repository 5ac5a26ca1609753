import { Pressable, StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import { leave } from '@/components/header/leave';
import Lottie from '@/kit/animation/Lottie';
import Button from '@/kit/controls/Button';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import { usePersistedState } from '@/kit/page/persistedState';
import { useMessages } from '@/kit/page/useMessages';
import Picture from '@/kit/picture/Picture';
import { fillStyle } from '@/kit/picture/pictureProps';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReturnHandlerActions from '@/store/returnHandler';
import ReturnRefundActions from '@/store/returnRefund';
import { useChange } from '@/store/useChange';
import { colors, dimensions, ErrorText, radii, space } from '@/theme';
import { asItCame, type Id } from '@/types/readers';
import type { ReturnStatus } from '@/types/returns';
import InfoNote from '../../InfoNote';

const NOT_UPLOADED =
  'Foto baru belum terunggah. Ulangi lewat Ubah Foto, atau ketuk Kirim sekali lagi untuk mengirim foto yang tampil.';

/** Lets the shopper replace photos of a return request and sends them together. */
export default function EditRefundStatusImagePage({
  navigation,
  route,
}: ScreenProps<'EditRefundStatusImagePage'>) {
  const request = route.params?.data;
  const dispatch = useAppDispatch();
  const {
    images: upload,
    fetchingImageUrl,
    errImageUpload,
  } = useAppSelector((state) => state.returnHandler);
  const [photos, setPhotos] = usePersistedState('photos', () => request?.item.images ?? []);
  const [selectedIndex, setSelectedIndex] = usePersistedState('selected', () => 0);
  /** The photo that the camera was opened for last, until the new one is uploaded. */
  const [retaken, setRetaken] = usePersistedState<Id | null>('retaken', () => null);
  /** All photos whose new one was taken, but isn't uploaded. */
  const [missing, setMissing] = usePersistedState<Id[]>('missing', () => []);
  const { state, isSending, failure, send, refuse, clearFailure, next } = useChange(
    ReturnRefundActions.editRefundRequest,
    { isIdempotent: true },
  );
  const { snackbar, tell, tellIfGone } = useMessages();

  const isTaken = retaken !== null && (fetchingImageUrl || errImageUpload !== null);
  if (isTaken && !missing.includes(retaken)) setMissing([...missing, retaken]);
  if (upload && retaken === upload.id) {
    setRetaken(null);
    setMissing(missing.filter((priority) => priority !== retaken));
    setPhotos(
      photos.map((photo) =>
        photo.priority === retaken ? { ...photo, image_url: upload.output.image_url } : photo,
      ),
    );
  }

  const photo = photos[selectedIndex];
  const isBusy = fetchingImageUrl || isSending || state === 'done';

  const retake = () => {
    clearFailure();
    dispatch(ReturnHandlerActions.initImage());
    setRetaken(photo?.priority ?? null);
    navigation.navigate('CameraPage', { data: photo });
  };

  const save = ({ refund_no, customer_id, item }: ReturnStatus) => {
    // The old photo is still there: a success would sound as if the new one had replaced it.
    if (missing.length && failure !== NOT_UPLOADED) return refuse(NOT_UPLOADED);
    setMissing([]);
    setRetaken(null);
    const { refund_item_id, qty_refunded, promo_items } = asItCame(item);
    const change = {
      refund_no,
      customer_id,
      item: { refund_item_id, qty_refunded, promo_items, images: photos },
    };
    send(change, (failure) => {
      if (failure) tellIfGone(failure);
      else tell('Sukses mengubah gambar', 'success', 1500, () => next(() => leave(navigation)));
    });
  };

  const header = <HeaderComponent back navigation={navigation} />;
  if (!request || !photo)
    return (
      <Page header={header}>
        <EmptyView text="Tidak ada gambar ditemukan" />
      </Page>
    );
  const error = failure ?? (retaken !== null ? errImageUpload : null);
  return (
    <Page
      scroll
      snackbar={snackbar}
      style={styles.body}
      header={header}
      footer={
        // Only another tap sends the photos without the new one.
        <DoubleTapGuard step={failure} style={styles.foot}>
          {!!error && <ErrorText role="alert">{error}</ErrorText>}
          <Button
            fullWidth
            title="Kirim"
            busy={isSending}
            disabled={isBusy}
            onPress={() => save(request)}
          />
        </DoubleTapGuard>
      }
    >
      <View style={styles.large}>
        {fetchingImageUrl ? (
          <Lottie />
        ) : (
          <Picture
            path={photo.image_url}
            label={`Foto ${selectedIndex + 1}`}
            width={dimensions.width}
            style={fillStyle}
          />
        )}
      </View>
      <Button kind="text" icon="pencil" title="Ubah Foto" disabled={isBusy} onPress={retake} />
      <View style={styles.line} />
      <View style={styles.all}>
        {photos.map(({ priority, image_url }, index) => (
          <Pressable
            key={priority}
            role="radio"
            aria-checked={index === selectedIndex}
            aria-label={`Pilih foto ${index + 1}`}
            disabled={isBusy}
            onPress={() => setSelectedIndex(index)}
            style={[styles.photo, index === selectedIndex && styles.selected]}
          >
            {fetchingImageUrl && index === selectedIndex ? (
              <Lottie customSize={60} />
            ) : (
              <Picture
                path={image_url}
                fit="cover"
                width={dimensions.width / 3}
                style={fillStyle}
              />
            )}
          </Pressable>
        ))}
      </View>
      <InfoNote text="Klik foto lainnya untuk mengubah foto sekaligus" />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.md, padding: space.lg },
  foot: { gap: space.sm },
  large: {
    height: dimensions.height * 0.4,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radii.md,
    backgroundColor: colors.blueBackground,
  },
  line: { height: 1, backgroundColor: colors.lightGrey },
  all: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: space.sm },
  photo: {
    width: (dimensions.width - 2 * space.lg - 2 * space.sm) / 3,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 3,
    borderColor: 'transparent',
    borderRadius: radii.sm,
  },
  selected: { borderColor: colors.secondary },
});
