import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NumberWithCommas } from '@/basics/format';
import { GENERAL_FAILURE } from '@/http/outcome';
import { useAnswer } from '@/http/useAnswer';
import IconButton from '@/kit/controls/IconButton';
import Loading from '@/kit/loading/Loading';
import FailureLine from '@/kit/page/FailureLine';
import { useMessages } from '@/kit/page/useMessages';
import Notice, { noticeText } from '@/kit/section/Notice';
import { requests } from '@/shop/requests';
import ReorderActions from '@/store/reorder';
import { useChange } from '@/store/useChange';
import { colors, ErrorText, SecondaryText, SecondaryTextBold, space } from '@/theme';
import type { Id } from '@/types/readers';
import type { ReorderInvoice } from '@/types/reorder';
import AddressChoice from './AddressChoice';
import type { ChoiceProps } from './SimpleChoice';
import YesNo from './YesNo';

interface Props extends Omit<ChoiceProps, 'onDone'> {
  invoice: ReorderInvoice;
  onPay: (cartId: string) => void;
}

/** The customer chooses an address, accepts the delivery fee and pays it. */
export default function ConfirmationDelivery({ query, invoice, onPay, onClose }: Props) {
  const { token, customer_id } = invoice;
  // The addresses of the order's customer; the app's store has those of the signed-in customer.
  const addresses = useAnswer(requests.getAddresses, { token });
  const choice = useChange(ReorderActions.confirmationRequest);
  const cart = useChange(ReorderActions.confirmationDeliveryRequest);
  const [addressId, setAddressId] = useState<Id>('');
  const { tellIfGone } = useMessages(`Pesanan ${query.invoice_no}`);

  const fee = choice.answer?.shipping_amount;
  const choose = (id: Id) => {
    setAddressId(id);
    // The back end takes a number here, though it may have sent the id as a text.
    choice.send({ ...query, action: 'delivery', customer_address_id: Number(id) }, (failure) => {
      if (failure) tellIfGone(failure);
    });
  };
  const pay = () =>
    cart.send(query, (failure, createdCart) => {
      if (failure) tellIfGone(failure);
      if (createdCart) onPay(createdCart.cart_id);
    });

  const isBusy = choice.isSending || cart.isSending;
  const isLoading = !addresses.data && (addresses.fetching || !addresses.error);
  // Without a fee in the answer there is nothing to accept.
  const failure = choice.state === 'done' ? GENERAL_FAILURE : choice.failure;
  if (fee !== undefined && !isBusy)
    return (
      <Notice>
        <SecondaryText role="status" style={noticeText}>
          Jika Anda memilih pesanan Anda untuk dikirimkan maka akan terkena biaya ongkir sebanyak{' '}
          <SecondaryTextBold>Rp.{NumberWithCommas(fee)}</SecondaryTextBold>
        </SecondaryText>
        {!!cart.failure && (
          <ErrorText role="alert" style={styles.error}>
            {cart.failure}
          </ErrorText>
        )}
        <YesNo onNo={onClose} onYes={pay} />
      </Notice>
    );
  return (
    <Notice>
      <View style={styles.head}>
        <IconButton
          icon="arrow-left"
          label="Kembali ke pilihan"
          color={colors.secondary}
          hitSlop={10}
          disabled={isBusy}
          onPress={onClose}
        />
        <SecondaryTextBold role="heading" style={styles.title}>
          Pilih Alamat Anda
        </SecondaryTextBold>
      </View>
      {isBusy || isLoading ? (
        <Loading />
      ) : addresses.data ? (
        <AddressChoice
          addresses={addresses.data}
          email={query.email}
          owner={{ token, customer_id }}
          error={failure}
          initialId={addressId}
          onChoose={choose}
        />
      ) : (
        <FailureLine text="Daftar alamat belum dapat dimuat" onRetry={addresses.refresh} />
      )}
    </Notice>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flex: 1, marginRight: 24 + space.sm, fontSize: 15, textAlign: 'center' },
  error: { textAlign: 'center' },
});
