import { StyleSheet, View } from 'react-native';
import HeaderBar from '@/components/header/HeaderBar';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import { Navigate } from '@/navigation/NavigationService';
import ScreenFrame from './ScreenFrame';

/** Lies over a page whose customer isn't signed in any more. */
export default function SignedOutPage() {
  return (
    <View style={StyleSheet.absoluteFill}>
      <ScreenFrame>
        <Page header={<HeaderBar back />}>
          <EmptyView
            picture={require('@/assets/images/domvela/edit-profile-warn.webp')}
            role="alert"
            text="Masuk lagi untuk melanjutkan di halaman ini."
            action={{ title: 'Masuk', onPress: () => Navigate('IndexProfile') }}
          />
        </Page>
      </ScreenFrame>
    </View>
  );
}
