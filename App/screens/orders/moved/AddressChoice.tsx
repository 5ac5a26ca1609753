import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { sentence } from '@/components/address/addressText';
import { asCurrent } from '@/kit/controls/asCurrent';
import Button from '@/kit/controls/Button';
import FieldButton from '@/kit/controls/FieldButton';
import Icon from '@/kit/icon/Icon';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { Navigate } from '@/navigation/NavigationService';
import type { AddressToEdit } from '@/navigation/params';
import {
  colors,
  ErrorText,
  ruledRow,
  SecondaryText,
  SecondaryTextBold,
  SecondaryTextMedium,
  space,
} from '@/theme';
import type { CustomerAddress } from '@/types/address';
import { type Id, isSameId } from '@/types/readers';

interface Props {
  addresses: CustomerAddress[];
  email: string;
  /** The customer for whom a new address is saved. */
  owner: Pick<AddressToEdit, 'token' | 'customer_id'>;
  error: string | null;
  /** The address that was sent last. */
  initialId: Id;
  onChoose: (addressId: Id) => void;
}

const NONE = 'Pilih Alamat';

const factsOf = (address: CustomerAddress, email: string) => ({
  'Nama Penerima': address.first_name,
  Email: email,
  Alamat: `${address.address_name} - ${sentence(address.full_address)} ${sentence(
    address.kecamatan?.kecamatan_name,
  )}, ${sentence(address.city?.city_name)}`,
  'No Telepon': address.phone,
});

/** One of the customer's addresses, or a new one. */
export default function AddressChoice(props: Props) {
  const { addresses, email, owner, error, initialId, onChoose } = props;
  const sheet = useRef<EasyModalRef>(null);
  const [chosenId, setChosenId] = useState<Id | undefined>(initialId);
  const chosenAddress = addresses.find(({ address_id }) => isSameId(address_id, chosenId));

  const choose = (address: CustomerAddress) => {
    setChosenId(address.address_id);
    sheet.current?.setModal(false);
  };
  const add = () => {
    setChosenId(undefined);
    sheet.current?.setModal(false, () =>
      Navigate('AddEditAddressPage', { data: { action: 'Tambah', address: null, ...owner } }),
    );
  };

  return (
    <>
      <FieldButton
        aria-label={chosenAddress ? `${NONE}: ${chosenAddress.address_name}` : NONE}
        onPress={() => sheet.current?.setModal(true)}
      >
        <SecondaryTextMedium numberOfLines={1} style={styles.name}>
          {chosenAddress?.address_name ?? NONE}
        </SecondaryTextMedium>
        <Icon name="chevron-down" size={18} color={colors.secondary} />
      </FieldButton>
      {chosenAddress &&
        Object.entries(factsOf(chosenAddress, email)).map(([name, value]) => (
          <View key={name}>
            <SecondaryTextBold style={styles.text}>{name}</SecondaryTextBold>
            <SecondaryText style={styles.text}>{value}</SecondaryText>
          </View>
        ))}
      {!!error && <ErrorText role="alert">{error}</ErrorText>}
      <Button
        fullWidth
        title="Pilih"
        disabled={!chosenAddress}
        onPress={() => chosenAddress && onChoose(chosenAddress.address_id)}
      />
      <EasyModal ref={sheet} size={45} close title="Pilih alamat">
        <ScrollView contentContainerStyle={styles.list}>
          {addresses.map((address) => (
            <Pressable
              key={address.address_id}
              role="button"
              {...asCurrent(address === chosenAddress)}
              onPress={() => choose(address)}
              style={styles.row}
            >
              <SecondaryTextMedium style={styles.name}>{address.address_name}</SecondaryTextMedium>
              {address === chosenAddress && (
                <Icon name="check" size={20} color={colors.domvelaBlue} />
              )}
            </Pressable>
          ))}
          <Pressable role="button" onPress={add} style={styles.row}>
            <SecondaryTextMedium style={styles.name}>+ Tambah Alamat baru</SecondaryTextMedium>
          </Pressable>
        </ScrollView>
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1, fontSize: 15 },
  text: { fontSize: 14, lineHeight: 21 },
  list: { paddingHorizontal: space.lg, paddingBottom: space.lg },
  row: ruledRow,
});
