import type { ReactNode } from 'react';
import TextField from '@/kit/controls/TextField';
import type { AddressForm } from './addressForm';

interface Props {
  form: AddressForm;
  /** What is wrong with the recipient's name. */
  nameError?: string;
  onChange: (changed: Partial<AddressForm>) => void;
  /** Shown before the post code, such as the choice of the region. */
  children?: ReactNode;
}

/** The text fields of an address. */
export default function AddressFields({ form, nameError, onChange, children }: Props) {
  const field = (name: 'address_name' | 'name' | 'phone' | 'post_code') => ({
    value: form[name],
    onChangeText: (text: string) => onChange({ [name]: text }),
  });
  return (
    <>
      <TextField
        label="Simpan Alamat Sebagai"
        placeholder="Ex: Rumah, Kantor"
        {...field('address_name')}
      />
      <TextField
        label="Nama Penerima"
        placeholder="Nama Penerima"
        autoComplete="name"
        error={nameError}
        {...field('name')}
      />
      <TextField
        label="No Telepon"
        placeholder="No Telepon"
        inputMode="tel"
        autoComplete="tel"
        enterKeyHint="done"
        maxLength={15}
        {...field('phone')}
      />
      <TextField
        multiline
        label="Alamat"
        placeholder="Alamat"
        autoComplete="street-address"
        value={form.place.full_address}
        onChangeText={(full_address) => onChange({ place: { ...form.place, full_address } })}
      />
      {children}
      <TextField
        label="Kode Pos"
        placeholder="Kode Pos"
        takes="digits"
        autoComplete="postal-code"
        maxLength={5}
        enterKeyHint="done"
        {...field('post_code')}
      />
    </>
  );
}
