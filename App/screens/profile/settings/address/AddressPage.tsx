import HeaderComponent from '@/components/header/HeaderComponent';
import type { ScreenProps } from '@/navigation/params';
import { useSendGuestsToSignIn } from '../useSendGuestsToSignIn';
import AddressBook from './AddressBook';

export default function AddressPage({ navigation }: ScreenProps<'AddressPage'>) {
  useSendGuestsToSignIn();
  return <AddressBook header={<HeaderComponent back navigation={navigation} />} />;
}
