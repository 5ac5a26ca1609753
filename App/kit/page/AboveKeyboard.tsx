import { KeyboardAvoidingView, type ViewProps } from 'react-native';
import { deviceDetails } from '@/platform/deviceDetails';

interface Props extends ViewProps {
  /** What the content keeps free at its end for the phone's home bar, which the keyboard covers, too. */
  end?: number;
  /** In a page of the web an iPhone makes room by itself. Both together would leave half of it empty. */
  isWebPage?: boolean;
}

/** Its content ends where the keyboard begins. */
export default function AboveKeyboard({ end = 0, isWebPage, ...props }: Props) {
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={-end}
      enabled={!isWebPage || deviceDetails.system !== 'ios'}
      {...props}
    />
  );
}
