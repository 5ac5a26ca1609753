import { Pressable, StyleSheet } from 'react-native';
import { Navigate } from '@/navigation/NavigationService';
import { colors, shadow } from '@/theme';
import Icon from './icon/Icon';

interface Props {
  isLoginPage?: boolean;
  /** Shows a message in the screen's message bar and calls `done`. */
  showSnackbar?: (message: string, done: () => void) => void;
}

export default function FloatingHelpButton({ isLoginPage }: Props) {
  return (
    <Pressable
      role="button"
      aria-label="Bantuan"
      onPress={() => Navigate('HelpCenterPage', { inHomePage: false })}
      style={[styles.button, isLoginPage && styles.onLoginPage]}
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
  onLoginPage: { bottom: 90 },
});
