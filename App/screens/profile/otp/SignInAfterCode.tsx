import { useEffect, useEffectEvent, useState } from 'react';
import type { Action } from 'redux';
import AlertModal, { ImageName } from '@/components/kit/modal/AlertModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import RegisterActions from '@/store/register';

interface Props {
  /** The sign-in or sign-up that the right code has started. */
  request: Action;
  /** Back to the screen that wanted the code. */
  onLeave: () => void;
}

/** Offers to repeat a sign-in that has failed after a right code: the code works only once. */
export default function SignInAfterCode({ request, onLeave }: Props) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const { err, fetching } = useAppSelector(({ auth, register }) =>
    request.type === RegisterActions.registerRequest.type ? register : auth,
  );
  const [hasFailed, setHasFailed] = useState(false);
  if (err && !hasFailed) setHasFailed(true);

  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    if (isSignedIn) leave();
  }, [isSignedIn]);

  return (
    <AlertModal
      modalVisible={hasFailed && !isSignedIn}
      imageName={ImageName.PROFILE}
      title="Kode Anda benar, tetapi kami belum bisa memasukkan Anda"
      message={err ?? undefined}
      isLoading={fetching}
      buttons={[
        { text: 'Coba Lagi', buttonPrimary: true, onPress: () => dispatch(request) },
        { text: 'Kembali', onPress: onLeave },
      ]}
    />
  );
}
