import { Pressable, StyleSheet } from 'react-native';
import { isTester, pullUpdate } from '@/components/updates/testers';
import type { AppNavigationObject } from '@/navigation/params';
import { useFlag } from '@/platform/featureFlags';
import getVersion from '@/platform/version';
import { PrimaryTextBold } from '@/theme';
import type { UserProfile } from '@/types/customer';

interface Props {
  /** The store's record of the customer. */
  user: { user: Pick<UserProfile, 'email'> | null };
  navigation: Pick<AppNavigationObject, 'navigate'>;
}

/** The app's version. A tap updates the app for testers; a long press opens the developer menu. */
export default function VersionInfo({ user, navigation }: Props) {
  const hasMenu = useFlag('developerMenu');
  const canUpdate = isTester(user.user?.email);
  const version = <PrimaryTextBold style={styles.version}>{getVersion()}</PrimaryTextBold>;
  if (!hasMenu && !canUpdate) return version;
  return (
    <Pressable
      role="button"
      aria-label={getVersion()}
      onPress={() => canUpdate && pullUpdate()}
      onLongPress={() => hasMenu && navigation.navigate('DeveloperMenu')}
    >
      {version}
    </Pressable>
  );
}

const styles = StyleSheet.create({ version: { fontSize: 16, textAlign: 'center' } });
