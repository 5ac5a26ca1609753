import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import MenuRow from '@/kit/controls/MenuRow';
import { useRefreshControl } from '@/kit/list/useRefreshControl';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import Answer from '@/kit/page/Answer';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import AddressActions from '@/store/address';
import { useAppDispatch, useAppSelector, useLoad } from '@/store/hooks';
import { useChange } from '@/store/useChange';
import { colors, SecondaryTextMedium, space } from '@/theme';
import type { CustomerAddress } from '@/types/address';
import AddressCard from './AddressCard';

const picture = require('@/assets/images/domvela/alamat-kosong.webp');

/** The customer's saved addresses, with buttons to add, change and delete them. */
export default function AddressBook({ header }: { header?: ReactNode }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { data, fetching, err, success } = useAppSelector(({ address }) => address);
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const { snackbar, tell, tellIfGone } = useMessages();
  const options = useRef<EasyModalRef>(null);
  const [chosenAddress, setChosenAddress] = useState<CustomerAddress>();
  const [isConfirmingDeletion, setIsConfirmingDeletion] = useState(false);
  const primaryChange = useChange(AddressActions.addressPrimaryRequest, { isIdempotent: true });
  const removal = useChange(AddressActions.addressDeleteRequest, { isIdempotent: true });
  const isChanging = primaryChange.isSending || removal.isSending;
  const [isSaved, setIsSaved] = useState(false);

  // Guests are sent to the sign-in instead, see `useSendGuestsToSignIn`.
  useEffect(() => {
    if (isSignedIn) dispatch(AddressActions.addressRequest());
  }, [dispatch, isSignedIn]);

  // The message about a saved address shows once, even if this page opens only later.
  useEffect(() => {
    if (!success) return;
    setIsSaved(true);
    dispatch(AddressActions.addressResetSuccess());
  }, [success, dispatch]);

  const ask = useLoad();
  const load = () => ask(AddressActions.addressRequest());
  const refreshControl = useRefreshControl(load);
  const add = () =>
    navigation.navigate('AddEditAddressPage', { data: { action: 'Tambah', address: null } });

  const changePrimaryAddress = ({ address_id }: CustomerAddress) => {
    snackbar.current?.forceClose();
    primaryChange.send({ address_id }, (failure) =>
      tell(failure ?? 'Berhasil mengubah alamat utama', failure ? 'error' : null),
    );
  };
  const deleteAddress = ({ address_id }: CustomerAddress) => {
    snackbar.current?.forceClose();
    removal.send({ address_id }, (failure) => {
      if (failure) tell(failure, 'error');
      // On this page, the shopper sees the card disappear.
      else tellIfGone('Alamat sudah dihapus');
    });
  };

  return (
    <>
      <Page
        scroll
        header={header}
        snackbar={snackbar}
        refreshControl={refreshControl}
        style={[styles.list, isChanging && styles.changing]}
      >
        <Answer
          data={data}
          error={err}
          fetching={fetching}
          onRetry={load}
          loading={<BlocksLoading height={196} />}
          isEmpty={(addresses) => addresses.length === 0}
          empty={
            <EmptyView
              picture={picture}
              title={'Belum Ada Alamat\nyang Terdaftar.'}
              text={'Tambahkan alamat Anda untuk\nmempermudah proses pengiriman'}
              action={{ title: 'Tambah Alamat', onPress: add }}
            />
          }
        >
          {(addresses) => (
            <>
              {addresses.map((address) => (
                <AddressCard
                  key={address.address_id}
                  address={address}
                  onEdit={() =>
                    navigation.navigate('AddEditAddressPage', {
                      data: { action: 'Ubah', address },
                    })
                  }
                  onMore={() => {
                    setChosenAddress(address);
                    options.current?.setModal(true);
                  }}
                />
              ))}
              <Button
                fullWidth
                kind="outlined"
                title="Tambah Alamat Baru +"
                onPress={add}
                style={styles.add}
              />
            </>
          )}
        </Answer>
      </Page>
      <EasyModal ref={options} size={35} close withPadding title="Pilihan lainnya">
        <MenuRow
          icon="home"
          onPress={() => {
            options.current?.setModal(false);
            if (chosenAddress) changePrimaryAddress(chosenAddress);
          }}
        >
          <SecondaryTextMedium>Jadikan Alamat Utama</SecondaryTextMedium>
        </MenuRow>
        <MenuRow
          icon="trash"
          onPress={() => {
            options.current?.setModal(false);
            setIsConfirmingDeletion(true);
          }}
        >
          <SecondaryTextMedium>Hapus Alamat</SecondaryTextMedium>
        </MenuRow>
      </EasyModal>
      <AlertModal
        modalVisible={isConfirmingDeletion}
        imageName={ImageName.PROFILE}
        title="Anda Yakin Ingin Menghapus Alamat?"
        onDismiss={() => setIsConfirmingDeletion(false)}
        buttons={[
          { buttonPrimary: true, text: 'Batal', onPress: () => setIsConfirmingDeletion(false) },
          {
            text: 'Hapus',
            onPress: () => {
              setIsConfirmingDeletion(false);
              if (chosenAddress) deleteAddress(chosenAddress);
            },
          },
        ]}
      />
      <AlertModal
        modalVisible={isSaved}
        imageName={ImageName.SUCCESS_SAVED_ADDRESS}
        title="Alamat Berhasil Didaftarkan"
        onDismiss={() => setIsSaved(false)}
        buttons={[{ buttonPrimary: true, text: 'Ok', onPress: () => setIsSaved(false) }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.md, padding: space.lg },
  changing: { opacity: 0.5, pointerEvents: 'none' },
  add: { borderStyle: 'dashed', borderColor: colors.domvelaBlue },
});
