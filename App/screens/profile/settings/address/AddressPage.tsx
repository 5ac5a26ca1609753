import HeaderComponent from '@/components/header/HeaderComponent';
import type { ScreenProps } from '@/navigation/params';
import { useCustomerOnly } from '../useCustomerOnly';
import AddressBook from './AddressBook';

export default function AddressPage({ navigation }: ScreenProps<'AddressPage'>) {
  useCustomerOnly();
  return (
    <AddressBook header={<HeaderComponent back navigation={navigation} pageName="Alamat" />} />
  );
}
