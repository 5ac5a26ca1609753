import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import type { Question } from '@/kit/modal/useQuestion';
import { useMessages } from '@/kit/page/useMessages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import MembershipActions from '@/store/membership';
import { ALREADY_MEMBER, cardToConnect } from './reactions';

/** Has the customer connect the member card that waits for their e-mail address. */
export default function ConnectModal({ question }: { question: Question }) {
  const dispatch = useAppDispatch();
  const membership = useAppSelector((state) => state.membership);
  const card = cardToConnect(membership);
  const { tellIfGone } = useMessages('Member Domvela Rewards');

  const connect = () => {
    const answered = (failure: string | null) => {
      if (failure !== null) question.rest();
      if (failure !== ALREADY_MEMBER) tellIfGone(failure ?? 'Kartu member Anda sudah terhubung');
    };
    dispatch(MembershipActions.membershipConnectRequest(undefined, answered));
  };
  return (
    <AlertModal
      modalVisible={card !== null && !question.isResting}
      imageName={ImageName.EMAIL}
      title="Email Anda Sudah Terdaftar Sebagai Domvela Rewards"
      message={`${card ?? ''}\nKoneksikan member Anda untuk kemudahan bertransaksi`}
      isLoading={membership.fetching}
      // Nobody has to wait for an answer that is long in coming.
      onDismiss={membership.fetching ? question.rest : connect}
      buttons={[{ buttonPrimary: true, text: 'Connect', onPress: connect }]}
    />
  );
}
