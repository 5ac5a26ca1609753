import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import RegionPicker, { type GeoAddress } from '@/components/delivery/district/RegionPicker';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import { usePersistedState } from '@/kit/page/persistedState';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { eventType, measurement, trackMixpanel } from '@/shop/analytics';
import AddressActions from '@/store/address';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import MiscActions from '@/store/misc';
import { useChange } from '@/store/useChange';
import { ErrorText, SecondaryTextBold, space } from '@/theme';
import { isSameId } from '@/types/readers';
import AddressFields from './AddressFields';
import { type AddressForm, addressFieldsOf, formOf, withRegion } from './addressForm';
import PinpointField from './pin/PinpointField';

/** Adds or changes an address of the signed-in customer, or of the one whose `token` it gets. */
export default function AddEditAddressPage({
  navigation,
  route,
}: ScreenProps<'AddEditAddressPage'>) {
  const { data } = route.params ?? {};
  const { action = 'Tambah', address, token = '' } = data ?? {};
  const openedAddress = action === 'Ubah' ? address : null;
  const dispatch = useAppDispatch();
  const signedInId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const addresses = useAppSelector(({ address: { data } }) => data);
  // After a reload in the browser, the route still has the address from before the last change.
  const [form, setForm] = usePersistedState('address', () =>
    formOf(
      addresses?.find(({ address_id: id }) => id && isSameId(id, openedAddress?.address_id)) ??
        openedAddress,
    ),
  );
  const { place, region } = form;
  const [nameError, setNameError] = useState<string>();
  const [geo, setGeo] = useState<GeoAddress>({ initGeoAddress: '' });
  const { snackbar, tellIfGone } = useMessages();
  const { isSending, failure, send, clearFailure, next } = useChange(
    AddressActions.addressCreateRequest,
    { isIdempotent: Boolean(openedAddress) },
  );

  useEffect(() => {
    trackMixpanel(eventType.VIEW_ADD_OR_EDIT_ADDRESS);
    measurement.logEvent('view_add_or_edit_address');
    dispatch(MiscActions.miscProvinceRequest());
    return () => {
      dispatch(AddressActions.addressResetSuccess());
    };
  }, [dispatch]);

  const change = (changed: Partial<AddressForm>) => {
    setForm((before) => ({ ...before, ...changed }));
    setNameError(undefined);
    clearFailure();
  };

  const save = () => {
    trackMixpanel(eventType.SAVE_ADD_OR_EDIT_ADDRESS);
    measurement.logEvent('view_save_address');
    if (!/^[A-Za-z ]*$/.test(form.name)) return setNameError('Nama Lengkap Tidak Valid');
    const newAddress = {
      ...addressFieldsOf(form),
      ...(openedAddress && { address_id: openedAddress.address_id }),
      customer_id: (data ? data.customer_id : signedInId) ?? '',
      token,
    };
    send(newAddress, (failure) => {
      // The address book says that the address was saved.
      if (failure === null) next(() => navigation.goBack());
      else tellIfGone(failure);
    });
  };

  return (
    <Page
      scroll
      dragHidesKeyboard
      snackbar={snackbar}
      header={<HeaderComponent back pageType="add-edit-address-page" navigation={navigation} />}
      style={styles.form}
    >
      <SecondaryTextBold role="heading" style={styles.title}>
        {action} Alamat
      </SecondaryTextBold>
      <AddressFields form={form} nameError={nameError} onChange={change}>
        <RegionPicker
          address={region}
          setParentState={setGeo}
          onPick={(ids) => change(withRegion(form, ids))}
        />
      </AddressFields>
      {!!geo.initGeoAddress && (
        <PinpointField
          pinpoint={place}
          district={geo.latLongKecamatan}
          typedAddress={
            place.full_address &&
            `${place.full_address}, ${geo.initGeoAddress.replaceAll('+', ', ')}`
          }
          onChange={(pinpoint) => change({ place: { ...place, ...pinpoint } })}
        />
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
