import type { ReactNode } from 'react';
import TextField from '@/kit/controls/TextField';

export interface AddressValues extends Record<string, string> {
  address_name: string;
  /** First and last name of the recipient. */
  name: string;
  phone: string;
  full_address: string;
  post_code: string;
}

interface Props {
  /** What `useFields` gives for each of them. */
  field: (name: keyof AddressValues & string) => {
    value?: string;
    error?: string;
    onChangeText: (text: string) => void;
  };
  /** Shown before the post code, such as the choice of the region. */
  children?: ReactNode;
}

/** The text fields of an address. */
export default function AddressFields({ field, children }: Props) {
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
        {...field('full_address')}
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
