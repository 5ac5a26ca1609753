import { useState } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import TabView from '@/kit/page/TabView';
import type { ScreenProps } from '@/navigation/params';
import AddressBook from './address/AddressBook';
import OwnProfile from './edit/OwnProfile';
import { useSendGuestsToSignIn } from './useSendGuestsToSignIn';

/** Profile and addresses side by side. */
export default function TabViewProfile({ navigation }: ScreenProps<'TabViewProfile'>) {
  useSendGuestsToSignIn();
  const [index, setIndex] = useState(0);
  return (
    <Page header={<HeaderComponent back navigation={navigation} />}>
      <TabView
        selected={index}
        onSelect={setIndex}
        tabs={[
          { title: 'Profile', content: <OwnProfile /> },
          { title: 'Alamat', content: <AddressBook /> },
        ]}
      />
    </Page>
  );
}
