import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { space } from '@/theme';
import ProfileAccountDetails from './ProfileAccountDetails';
import { useSendGuestsToSignIn } from './useSendGuestsToSignIn';

export default function ProfileModal({ navigation }: ScreenProps<'ProfileModal'>) {
  useSendGuestsToSignIn();
  return (
    <Page scroll header={<HeaderComponent close navigation={navigation} />} style={styles.page}>
      <ProfileAccountDetails />
      <Button
        fullWidth
        kind="outlined"
        icon="pencil"
        title="Edit Profil"
        onPress={() => navigation.navigate('EditProfile')}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: space.xl, padding: space.lg } });
