import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import type { ClosedUntilReturn } from '@/kit/modal/useClosedUntilReturn';
import { useMessages } from '@/kit/page/useMessages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import MembershipActions from '@/store/membership';
import { ALREADY_MEMBER, cardToConnect } from './reactions';

/** Asks the customer to connect the member card that is registered with their e-mail address. */
export default function ConnectModal({ prompt }: { prompt: ClosedUntilReturn }) {
  const dispatch = useAppDispatch();
  const fetching = useAppSelector(({ membership }) => membership.fetching);
  const card = useAppSelector(cardToConnect);
  const { tellIfGone } = useMessages('Member Domvela Rewards');

  const connect = () => {
    const handleAnswer = (failure: string | null) => {
      if (failure !== null) prompt.close();
      if (failure !== ALREADY_MEMBER) tellIfGone(failure ?? 'Kartu member Anda sudah terhubung');
    };
    dispatch(MembershipActions.membershipConnectRequest(undefined, handleAnswer));
  };
  return (
    <AlertModal
      modalVisible={card !== null && !prompt.isClosed}
      imageName={ImageName.EMAIL}
      title="Email Anda Sudah Terdaftar Sebagai Domvela Rewards"
      message={`${card ?? ''}\nKoneksikan member Anda untuk kemudahan bertransaksi`}
      isLoading={fetching}
      // The customer may close the dialog instead of waiting for the answer.
      onDismiss={fetching ? prompt.close : connect}
      buttons={[{ buttonPrimary: true, text: 'Connect', onPress: connect }]}
    />
  );
}
