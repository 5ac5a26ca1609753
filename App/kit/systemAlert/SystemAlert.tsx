import { useEffect } from 'react';
import { Alert } from 'react-native';
import { onSystemAlert } from '@/platform/showAlert';

/** Hands the alerts of the whole app to the phone, which shows them over everything else. */
export default function SystemAlert() {
  useEffect(
    () =>
      onSystemAlert(({ title, message, buttons }) =>
        Alert.alert(title, message, buttons, { cancelable: false }),
      ),
    [],
  );
  return null;
}
