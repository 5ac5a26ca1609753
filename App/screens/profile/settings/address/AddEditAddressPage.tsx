import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { contactOf } from '@/basics/contact';
import { fullName } from '@/basics/format';
import { lineOf } from '@/basics/typed';
import { splitName } from '@/components/address/addressText';
import RegionPicker, {
  type GeoAddress,
  type SubmitRegion,
} from '@/components/delivery/district/RegionPicker';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { eventType, measurement, trackMixpanel } from '@/shop/analytics';
import AddressActions from '@/store/address';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import MiscActions from '@/store/misc';
import { useWrite } from '@/store/useWrite';
import { ErrorText, SecondaryTextBold, space } from '@/theme';
import { type Id, isSameId } from '@/types/readers';
import { useFields } from '../../useFields';
import AddressFields, { type AddressValues } from './AddressFields';
import PinpointField from './pin/PinpointField';
import type { Pinpoint } from './pin/PinpointMap';

const check = ({ name }: AddressValues) => ({
  name: /^[A-Za-z ]*$/.test(name) ? undefined : 'Nama Lengkap Tidak Valid',
});

/** Adds an address or changes one, for the signed-in customer or whoever a `token` stands for. */
export default function AddEditAddressPage({
  navigation,
  route,
}: ScreenProps<'AddEditAddressPage'>) {
  const { data } = route.params ?? {};
  const { action = 'Tambah', address: saved, token = '' } = data ?? {};
  const dispatch = useAppDispatch();
  const signedInId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const submit = useRef<() => void>(null);
  const [geo, setGeo] = useState<GeoAddress>({ initGeoAddress: '' });
  const [district, setDistrict] = useState<Id>(saved?.kecamatan?.kecamatan_id ?? '');
  const [pinpoint, setPinpoint] = useState<Pinpoint>({
    geolocation: saved?.geolocation ?? '',
    geolocation_address: saved?.geolocation_address ?? '',
  });
  const { snackbar, isHere, whenHere, tell } = useMessages();
  const { isSending, failure, write, forgive } = useWrite(AddressActions.addressCreateRequest);
  const form = useFields<AddressValues>(
    {
      address_name: saved?.address_name ?? '',
      name: lineOf(fullName(saved)),
      phone: saved?.phone ?? '',
      full_address: saved?.full_address ?? '',
      post_code: saved?.post_code ?? '',
    },
    check,
    forgive,
  );

  useEffect(() => {
    trackMixpanel(eventType.VIEW_ADD_OR_EDIT_ADDRESS);
    measurement.logEvent('view_add_or_edit_address');
    dispatch(MiscActions.miscProvinceRequest());
    // The address book below shows what is stored, also after a failure here.
    return () => {
      dispatch(AddressActions.addressResetSuccess());
      dispatch(AddressActions.addressRequest({ token }));
    };
  }, [dispatch, token]);

  const onHandleSubmit: SubmitRegion = (province_id, city_id, kecamatan_id) =>
    form.submit(({ name, phone, ...typed }) => {
      const draft = {
        customer_id: (data ? data.customer_id : signedInId) ?? '',
        ...splitName(name),
        phone: contactOf(phone),
        ...typed,
        province: { province_id },
        city: { city_id },
        kecamatan: { kecamatan_id },
        ...pinpoint,
        token,
        ...(saved && action === 'Ubah' && { address_id: saved.address_id }),
      };
      write(draft, (refusal) => {
        // The address book below shows that it worked, unless the shopper learns it now.
        if (!isHere()) {
          dispatch(AddressActions.addressResetSuccess());
          tell(refusal ?? 'Alamat Berhasil Didaftarkan');
        }
        if (refusal === null) whenHere(() => navigation.goBack());
      });
    });

  const save = () => {
    trackMixpanel(eventType.SAVE_ADD_OR_EDIT_ADDRESS);
    measurement.logEvent('view_save_address');
    submit.current?.();
  };

  return (
    <Page
      scroll
      snackbar={snackbar}
      header={<HeaderComponent back navigation={navigation} pageName="Pengaturan Alamat" />}
      style={styles.form}
    >
      <SecondaryTextBold role="heading" style={styles.title}>
        {action} Alamat
      </SecondaryTextBold>
      <AddressFields field={form.field}>
        <RegionPicker
          address={saved ?? ''}
          pickerRef={submit}
          handleSubmit={onHandleSubmit}
          setParentState={setGeo}
          onPick={({ kecamatan }) => {
            if (!kecamatan || isSameId(kecamatan, district)) return;
            setDistrict(kecamatan);
            setPinpoint({ geolocation: '', geolocation_address: '' });
          }}
        />
      </AddressFields>
      {!!geo.initGeoAddress && (
        <PinpointField pinpoint={pinpoint} district={geo.latLongKecamatan} onChange={setPinpoint} />
      )}
      {!!failure && (
        <ErrorText role="alert" style={styles.error}>
          {failure}
        </ErrorText>
      )}
      <Button fullWidth title="Simpan" busy={isSending} onPress={save} />
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.lg, padding: space.lg },
  title: { fontSize: 16 },
  error: { textAlign: 'center' },
});
