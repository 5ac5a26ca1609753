import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { eventType, trackMixpanel } from '@/library/analytics';
import { Navigate } from '@/navigation/NavigationService';
import { openChat } from '@/platform/chat';
import { colors, shadow } from '@/theme';
import Icon from './icon/Icon';

interface Props {
  /** The help centre asks for a sign-in, so the login page leads to the chat app. */
  isLoginPage?: boolean;
  aboveTabBar?: boolean;
  /** Shows a message in the screen's message bar and calls `done`. */
  showSnackbar?: (message: string, done: () => void) => void;
}

/** Floats over the lower right corner of a screen and leads to customer service. */
export default function FloatingHelpButton({ isLoginPage, aboveTabBar, showSnackbar }: Props) {
  const [message, setMessage] = useState('');

  useEffect(() => {
    if (message) showSnackbar?.(message, () => setMessage(''));
  });

  const onPress = async () => {
    trackMixpanel(eventType.CUSTOMER_SERVICE_BUTTON, { Name: 'WhatsApp', Location: 'Profile' });
    if (!isLoginPage) Navigate('HelpCenterPage', { inHomePage: false });
    else if (!(await openChat())) setMessage('Anda belum memiliki aplikasi whatsapp');
  };

  return (
    <Pressable
      role="button"
      aria-label="Bantuan"
      onPress={onPress}
      style={[styles.button, aboveTabBar && styles.aboveTabBar]}
    >
      <Icon name="chat" size={25} color="white" />
    </Pressable>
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
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.secondary,
    ...shadow,
  },
  aboveTabBar: { bottom: 90 },
});
