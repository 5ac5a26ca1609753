import HeaderComponent from '@/components/header/HeaderComponent';
import type { ScreenProps } from '@/navigation/params';
import { useSendGuestsToSignIn } from '../useSendGuestsToSignIn';
import OwnProfile from './OwnProfile';

export default function EditProfile({ navigation }: ScreenProps<'EditProfile'>) {
  useSendGuestsToSignIn();
  const header = <HeaderComponent back navigation={navigation} />;
  return <OwnProfile header={header} />;
}
