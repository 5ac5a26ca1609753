import { useEffect, useEffectEvent, useState } from 'react';
import type { Action } from 'redux';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import { useInFront } from '@/kit/page/useInFront';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import RegisterActions from '@/store/register';

interface Props {
  /** The sign-in or sign-up that the right code has started. */
  request: Action;
  /** Back to the screen that wanted the code. */
  onLeave: () => void;
}

/**
 * Offers to repeat a sign-in that has failed after a right code: the code works only once. A
 * customer who isn't signed in to their new account yet is sent to the sign-in.
 */
export default function SignInAfterCode({ request, onLeave }: Props) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isNew = request.type === RegisterActions.registerRequest.type;
  const { err, fetching } = useAppSelector(({ auth, register }) => (isNew ? register : auth));
  const { success, messages } = useAppSelector(({ register }) => register);
  const needsSignIn = isNew && success && !isSignedIn;
  const [hasFailed, setHasFailed] = useState(false);
  if (err && !hasFailed) setHasFailed(true);

  // A shopper who has opened another page meanwhile, such as the help, comes back through here.
  const isOver = useInFront() && isSignedIn;
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);

  if (needsSignIn)
    return (
      <AlertModal
        modalVisible
        imageName={ImageName.SUCCESS_CHANGE_EMAIL}
        title="Akun Anda sudah dibuat"
        message={String(messages || 'Silakan masuk dengan email dan kata sandi Anda.')}
        buttons={[{ text: 'Masuk', buttonPrimary: true, onPress: onLeave }]}
      />
    );
  return (
    <AlertModal
      modalVisible={hasFailed && !isSignedIn}
      imageName={ImageName.PROFILE}
      title="Kode Anda benar, tetapi Anda belum berhasil masuk"
      message={err ?? undefined}
      isLoading={fetching}
      buttons={[
        { text: 'Coba Lagi', buttonPrimary: true, onPress: () => dispatch(request) },
        { text: 'Kembali', onPress: onLeave },
      ]}
    />
  );
}
