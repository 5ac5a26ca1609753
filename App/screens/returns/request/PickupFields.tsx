import { StyleSheet, View } from 'react-native';
import RegionPicker from '@/components/delivery/district/RegionPicker';
import TextField from '@/kit/controls/TextField';
import { useAppSelector } from '@/store/hooks';
import { PrimaryTextMedium, space } from '@/theme';
import type { CustomerAddress } from '@/types/address';
import SheetField from '../SheetField';
import { type PickupForm, phoneDigits, regionFields } from './pickupForm';

interface Props {
  form: PickupForm;
  onChange: (changed: Partial<PickupForm>) => void;
  /** Called with a saved address, or with nothing for a new one. */
  onChoose: (saved?: CustomerAddress) => void;
}

const NEW_ADDRESS = 'Tambah alamat penjemputan';

/** Where the goods are to be fetched: one of the customer's addresses, or a new one. */
export default function PickupFields({ form, onChange, onChoose }: Props) {
  const savedAddresses = useAppSelector((state) => state.returnRefund.address);
  const misc = useAppSelector((state) => state.misc);
  const isNew = !form.address_id;

  const field = (name: 'address_name' | 'name' | 'post_code' | 'full_address') => ({
    value: form[name],
    onChangeText: (text: string) => onChange({ [name]: text }),
  });

  return (
    <View style={styles.fields}>
      <View style={styles.choice}>
        <PrimaryTextMedium style={styles.label}>Pilih Alamat Penjemputan</PrimaryTextMedium>
        <SheetField
          title="Pilih Alamat"
          value={isNew ? NEW_ADDRESS : form.address_name}
          choices={[...(savedAddresses ?? []), undefined]}
          keyOf={(address) => address?.address_id ?? 0}
          nameOf={(address) => address?.address_name ?? NEW_ADDRESS}
          onChoose={onChoose}
        />
      </View>
      {isNew && <TextField label="Nama Alamat" {...field('address_name')} />}
      <TextField label="Nama Lengkap" autoComplete="name" {...field('name')} />
      <TextField
        label="No Telepon"
        inputMode="tel"
        autoComplete="tel"
        enterKeyHint="done"
        value={form.phone}
        onChangeText={(text) => onChange({ phone: phoneDigits(text) })}
      />
      <TextField
        label="Kode Pos"
        takes="digits"
        autoComplete="postal-code"
        maxLength={5}
        enterKeyHint="done"
        {...field('post_code')}
      />
      <RegionPicker
        inReturnRefund
        address={{ province: form, city: form, kecamatan: form }}
        onPick={(ids) => onChange(regionFields(form, ids, misc))}
      />
      <TextField
        multiline
        label="Alamat Lengkap"
        autoComplete="street-address"
        {...field('full_address')}
        style={styles.address}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: space.lg },
  choice: { gap: space.xs },
  label: { fontSize: 13 },
  address: { minHeight: 160 },
});
