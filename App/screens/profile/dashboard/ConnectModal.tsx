import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import type { ClosedUntilReturn } from '@/kit/modal/useClosedUntilReturn';
import type { Messages } from '@/kit/page/useMessages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import MembershipActions from '@/store/membership';
import { cardToConnect } from './questions';

/** The refusal for a customer who is a member already. It isn't shown, as the profile says so. */
const ALREADY_MEMBER = 'User is already a paid member';

interface Props {
  prompt: ClosedUntilReturn;
  messages: Messages;
}

/** Asks the customer to connect the member card that is registered with their e-mail address. */
export default function ConnectModal({ prompt, messages }: Props) {
  const dispatch = useAppDispatch();
  const fetching = useAppSelector(({ membership }) => membership.fetching);
  const card = useAppSelector(cardToConnect);

  const connect = () => {
    const handleAnswer = (failure: string | null) => {
      if (failure === null) return messages.tellIfGone('Kartu member Anda sudah terhubung');
      prompt.close();
      if (failure !== ALREADY_MEMBER) messages.tell(failure);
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
      onRequestClose={prompt.close}
      buttons={[{ buttonPrimary: true, text: 'Connect', onPress: connect }]}
    />
  );
}
