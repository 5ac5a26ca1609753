import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import IconButton from '@/kit/controls/IconButton';
import { useKeyboardOpen } from '@/kit/page/useKeyboardOpen';
import { useTabBarPlace } from '@/kit/page/useTabBarPlace';
import { Navigate } from '@/navigation/NavigationService';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { colors, shadow } from '@/theme';
import { askByChat } from './askByChat';

interface Props {
  /** The help centre asks for a sign-in, so the login page leads to the chat app. */
  isLoginPage?: boolean;
  /** Shown in a row of the page, instead of floating over the content. */
  inRow?: boolean;
  /** The screen is a tab. */
  aboveTabBar?: boolean;
  /** Shows a message when no chat app has opened. */
  showSnackbar?: (message: string) => void;
}

/** Floats over the lower right corner of a screen and leads to customer service. */
export default function FloatingHelpButton({
  isLoginPage,
  inRow,
  aboveTabBar,
  showSnackbar,
}: Props) {
  const insets = useSafeAreaInsets();
  const tabBar = useTabBarPlace();
  const isTyping = useKeyboardOpen();
  const bottom = aboveTabBar ? tabBar.covered + 2 : insets.bottom + 20;
  const onPress = () => {
    trackMixpanel(eventType.CUSTOMER_SERVICE_BUTTON, { Name: 'WhatsApp', Location: 'Profile' });
    if (isLoginPage) askByChat(showSnackbar);
    else Navigate('HelpCenterPage', { inHomePage: false });
  };

  if (isTyping) return null;
  return (
    <IconButton
      icon="chat"
      label="Bantuan"
      size={25}
      color="white"
      onPress={onPress}
      style={[styles.button, !inRow && [styles.floating, { bottom }]]}
    />
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', right: 15 },
  button: {
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: colors.secondary,
    ...shadow,
  },
});
