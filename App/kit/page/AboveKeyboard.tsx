import { KeyboardAvoidingView, type ViewProps } from 'react-native';
import { deviceDetails } from '@/platform/deviceDetails';

interface Props extends ViewProps {
  /** The room at the content's end for the phone's home bar. The keyboard covers that bar, too. */
  end?: number;
  /** The content is a `WebPage`: an iPhone makes room in it by itself, so nothing else may. */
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
