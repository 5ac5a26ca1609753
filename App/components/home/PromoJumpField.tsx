import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import { PrimaryText, space } from '@/theme';
import { openBanner } from './banners';

const fields = [
  ['url_key', 'promo prefix'],
  ['date', 'date(yyyy-mm-dd)'],
  ['time', 'time(hh:mm:ss)'],
] as const;

/** Lets testers open a promotion page as it looks on another date. */
export default function PromoJumpField() {
  const [typedValues, setTypedValues] = useState({ url_key: '', date: '', time: '' });
  return (
    <View style={styles.field}>
      <PrimaryText>This will only be shown in staging version of the app!</PrimaryText>
      {fields.map(([name, label]) => (
        <TextField
          key={name}
          label={label}
          value={typedValues[name]}
          autoCapitalize="none"
          onChangeText={(text) => setTypedValues({ ...typedValues, [name]: text })}
        />
      ))}
      <Button
        title="To Zimo"
        onPress={() => openBanner({ _id: '', img_src: '', dir: 'PromoPage', ...typedValues })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    position: 'absolute',
    top: 70,
    left: 0,
    right: 0,
    gap: space.sm,
    padding: space.lg,
    backgroundColor: 'white',
  },
});
