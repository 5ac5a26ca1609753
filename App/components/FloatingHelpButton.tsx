import { StyleSheet } from 'react-native';
import { eventType, trackMixpanel } from '@/library/analytics';
import { Navigate } from '@/navigation/NavigationService';
import { colors, shadow } from '@/theme';
import { askByChat } from './askByChat';
import IconButton from './IconButton';

interface Props {
  /** The help centre asks for a sign-in, so the login page leads to the chat app. */
  isLoginPage?: boolean;
  /** Says on the page why nothing has opened. */
  showSnackbar?: (message: string) => void;
}

/** Floats over the lower right corner of a screen and leads to customer service. */
export default function FloatingHelpButton({ isLoginPage, showSnackbar }: Props) {
  const onPress = () => {
    trackMixpanel(eventType.CUSTOMER_SERVICE_BUTTON, { Name: 'WhatsApp', Location: 'Profile' });
    if (isLoginPage) askByChat(showSnackbar);
    else Navigate('HelpCenterPage', { inHomePage: false });
  };

  return (
    <IconButton
      icon="chat"
      label="Bantuan"
      size={25}
      color="white"
      onPress={onPress}
      style={[styles.button, isLoginPage && styles.onLoginPage]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 15,
    bottom: 20,
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: colors.secondary,
    ...shadow,
  },
  // Clear of the floating tab bar, over which the login page mostly stands.
  onLoginPage: { bottom: 90 },
});
