import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ErrorText, space } from '@/theme';
import Button from '../Button';
import Note from './Note';
import RegionPicker from './RegionPicker';
import type { Region } from './regions';
import type { District } from './useDistrict';

interface Props {
  district: District;
  onChoose: (district: District) => void;
}

export default function LocationForm({ district, onChoose }: Props) {
  const [region, setRegion] = useState<Region>(district);
  const [missing, setMissing] = useState('');

  const submit = () => {
    const { province, city, kecamatan } = region;
    if (province && city && kecamatan) onChoose({ province, city, kecamatan });
    else setMissing(`${city ? 'Kecamatan' : 'Kota'} tidak boleh kosong`);
  };

  return (
    <ScrollView contentContainerStyle={styles.form}>
      <Note>Untuk pengiriman yang lebih akurat, Kami memerlukan data kecamatan Anda</Note>
      <RegionPicker
        start={district}
        onChange={(chosen) => {
          setRegion(chosen);
          setMissing('');
        }}
      />
      {!!missing && (
        <ErrorText role="alert" style={styles.error}>
          {missing}
        </ErrorText>
      )}
      <Button fullWidth title="Lanjutkan" onPress={submit} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.lg, padding: space.lg },
  error: { textAlign: 'center' },
});
