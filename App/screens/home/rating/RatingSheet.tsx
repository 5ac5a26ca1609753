import { useEffect, useRef, useState } from 'react';
import { Image, Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Button from '@/components/kit/controls/Button';
import TextField from '@/components/kit/controls/TextField';
import EasyModal, { type EasyModalRef } from '@/components/kit/modal/EasyModal';
import type { RatingLocation } from '@/components/rating/location';
import getVersion from '@/config/version';
import { eventType, measurement, trackMixpanel } from '@/library/analytics';
import { succeeded } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import { deviceDetails } from '@/platform/deviceDetails';
import { storeReview } from '@/platform/storeReview';
import { useAppSelector } from '@/store/hooks';
import {
  colors,
  dimensions,
  ErrorText,
  PrimaryText,
  PrimaryTextMedium,
  SecondaryTextMedium,
  space,
} from '@/theme';
import { AddGoogleSheet } from './AddGoogleSheet';

const LIMIT = 500;
/** From here on the shopper is asked to tell others, too. */
const GOOD = 4;

const faces = [
  { name: 'Sangat buruk', picture: require('@/assets/images/domvela/Rating/rating1.png') },
  { name: 'Buruk', picture: require('@/assets/images/domvela/Rating/rating2.png') },
  { name: 'Cukup', picture: require('@/assets/images/domvela/Rating/rating3.png') },
  { name: 'Baik', picture: require('@/assets/images/domvela/Rating/rating4.png') },
  { name: 'Sangat baik', picture: require('@/assets/images/domvela/Rating/rating5.png') },
];

const categories = [
  'Produk',
  'Pembayaran',
  'Pengiriman',
  'Informasi Order',
  'Promo & Voucher',
  'Prosedur Pemesanan',
  'Performa Aplikasi',
  'Kritik & Saran',
];

const blank = { rating: 0, category: [] as string[], description: '' };

interface Props {
  /** How often the sheet has been opened; each further time opens it again. */
  openings: number;
  location: RatingLocation;
}

/** Five faces, what they are about, and a few words. */
export default function RatingSheet({ openings, location }: Props) {
  const customer = useAppSelector(({ auth }) => auth.user);
  const sheet = useRef<EasyModalRef>(null);
  const [opinion, setOpinion] = useState(blank);
  const [isSending, setIsSending] = useState(false);
  const { rating, category, description } = opinion;
  const isFull = description.length >= LIMIT;

  useEffect(() => {
    if (openings) sheet.current?.setModal(true);
  }, [openings]);

  const clear = () => {
    setOpinion(blank);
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

  const submit = () => {
    Keyboard.dismiss();
    setIsSending(true);
    measurement.logEvent('rating_submit');
    sendRating();
    AddGoogleSheet({ ...opinion, location, app_version: getVersion() }, async () => {
      if (rating >= GOOD && (await storeReview.isAvailable())) await storeReview.request();
      clear();
      sheet.current?.setModal(false);
    });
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
        <View role="radiogroup" aria-label="Penilaian" style={styles.faces}>
          {faces.map(({ name, picture }, place) => {
            const isChosen = rating === place + 1;
            return (
              <Pressable
                key={name}
                role="radio"
                aria-label={name}
                aria-checked={isChosen}
                hitSlop={8}
                onPress={() => setOpinion({ ...opinion, rating: place + 1 })}
              >
                <Image source={picture} style={[styles.face, isChosen && styles.chosenFace]} />
              </Pressable>
            );
          })}
        </View>
        {rating > 0 && (
          <View style={styles.chips}>
            {categories.map((name) => {
              const isChosen = category.includes(name);
              const others = category.filter((other) => other !== name);
              return (
                <Pressable
                  key={name}
                  role="checkbox"
                  aria-label={name}
                  aria-checked={isChosen}
                  onPress={() =>
                    setOpinion({ ...opinion, category: isChosen ? others : [...others, name] })
                  }
                  style={[styles.chip, isChosen && styles.chosenChip]}
                >
                  <PrimaryTextMedium style={[styles.chipText, isChosen && styles.chosenText]}>
                    {name}
                  </PrimaryTextMedium>
                </Pressable>
              );
            })}
          </View>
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
            onChangeText={(text) => setOpinion({ ...opinion, description: text })}
          />
          <View style={styles.count}>
            {isFull && <ErrorText role="alert">Karakter sudah mencapai limit</ErrorText>}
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
  faces: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: space.sm },
  face: { width: 40, height: 40, opacity: 0.6 },
  chosenFace: { opacity: 1, transform: [{ scale: 1.2 }] },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.sm },
  chip: {
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: 999,
  },
  chosenChip: { borderColor: colors.secondary, backgroundColor: colors.secondary },
  chipText: { fontSize: 13 },
  chosenText: { color: 'white' },
  words: { gap: space.xs },
  count: { flexDirection: 'row' },
  number: { marginLeft: 'auto' },
  full: { color: colors.error },
});
