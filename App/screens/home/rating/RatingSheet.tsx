import { useEffect, useRef, useState } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { toggleValue } from '@/basics/lists';
import type { RatingLocation } from '@/components/rating/location';
import { succeeded } from '@/http/outcome';
import { send } from '@/http/send';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { deviceDetails } from '@/platform/deviceDetails';
import { storeReview } from '@/platform/storeReview';
import getVersion from '@/platform/version';
import { eventType, measurement, trackMixpanel } from '@/shop/analytics';
import { requests } from '@/shop/requests';
import { useAppSelector } from '@/store/hooks';
import { colors, dimensions, ErrorText, PrimaryText, SecondaryTextMedium, space } from '@/theme';
import { AddGoogleSheet } from './AddGoogleSheet';
import Categories from './Categories';
import Faces from './Faces';

const LIMIT = 500;
/** From this rating on, the shopper is asked for a review in the app store. */
const GOOD = 4;

const blankOpinion = { rating: 0, category: [] as string[], description: '' };

interface Props {
  /** How often the sheet has been opened; each further time opens it again. */
  openings: number;
  location: RatingLocation;
}

/** Takes a rating by five faces, the subjects that it is about, and a comment. */
export default function RatingSheet({ openings, location }: Props) {
  const customer = useAppSelector(({ auth }) => auth.user);
  const sheet = useRef<EasyModalRef>(null);
  const [opinion, setOpinion] = useState(blankOpinion);
  const [isSending, setIsSending] = useState(false);
  const { rating, category, description } = opinion;
  const isFull = description.length >= LIMIT;

  useEffect(() => {
    if (openings) sheet.current?.setModal(true);
  }, [openings]);

  const clear = () => {
    setOpinion(blankOpinion);
    setIsSending(false);
  };

  const sendRating = async () => {
    const response = await send(requests.sendAppRating, {
      uid: await deviceDetails.uniqueId(),
      customer_id: customer?.customer_id || 'none',
      email: customer?.email || 'none',
      phone: customer?.phone || 'none',
      rating,
      description: description || 'none',
      os: deviceDetails.system,
      app_version: getVersion(),
    });
    if (!succeeded(response))
      trackMixpanel(eventType.ERROR_RATING, { 'Error Reason': response.problem });
  };

  const submit = async () => {
    Keyboard.dismiss();
    setIsSending(true);
    measurement.logEvent('rating_submit');
    sendRating();
    await new Promise<void>((done) =>
      AddGoogleSheet({ ...opinion, location, app_version: getVersion() }, done),
    );
    const asksStore = rating >= GOOD && (await storeReview.isAvailable());
    clear();
    sheet.current?.setModal(false, () => asksStore && storeReview.request());
  };

  return (
    <EasyModal
      ref={sheet}
      close
      label="Penilaian aplikasi"
      onClosed={() => {
        trackMixpanel(eventType.CLOSE_RATING, { Location: location });
        clear();
      }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Image source={require('@/assets/images/review_app.webp')} style={styles.picture} />
        <SecondaryTextMedium role="heading" style={styles.title}>
          Terima Kasih Sudah Menggunakan Domvela App
        </SecondaryTextMedium>
        <PrimaryText style={styles.text}>
          Ayo berikan penilaian dan saran Anda, agar kami bisa menjadi lebih baik
        </PrimaryText>
        <Faces
          rating={rating}
          onRate={(newRating) => setOpinion((current) => ({ ...current, rating: newRating }))}
        />
        {rating > 0 && (
          <Categories
            chosen={category}
            onToggle={(name) =>
              setOpinion((current) => ({
                ...current,
                category: toggleValue(current.category, name),
              }))
            }
          />
        )}
        <View style={styles.words}>
          <TextField
            labelInside
            label="Feedback"
            placeholder="Masukan feedback di sini."
            multiline
            numberOfLines={4}
            maxLength={LIMIT}
            value={description}
            onChangeText={(text) => setOpinion((current) => ({ ...current, description: text }))}
          />
          <View style={styles.count}>
            {isFull && (
              <ErrorText role="alert" style={styles.limit}>
                Karakter sudah mencapai limit
              </ErrorText>
            )}
            <PrimaryText style={[styles.number, isFull && styles.full]}>
              {description.length}/{LIMIT}
            </PrimaryText>
          </View>
        </View>
        <Button
          fullWidth
          title="SUBMIT"
          keepsTitle
          busy={isSending}
          disabled={!rating}
          onPress={submit}
        />
      </ScrollView>
    </EasyModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.lg, paddingHorizontal: space.lg, paddingBottom: space.xl },
  picture: {
    width: dimensions.width,
    height: dimensions.width * 0.35,
    marginHorizontal: -space.lg,
  },
  title: { fontSize: 15, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
  words: { gap: space.xs },
  count: { flexDirection: 'row', gap: space.md },
  limit: { flexShrink: 1 },
  number: { marginLeft: 'auto' },
  full: { color: colors.error },
});
