import { StyleSheet } from 'react-native';
import { trimTrailingDot } from '@/basics/format';
import { Navigate } from '@/navigation/NavigationService';
import { ErrorText } from '@/theme';

/**
 * What has failed, and who helps. The keyboard hides the button that the words mean, so they lead
 * there themselves.
 */
export default function AccountError({ children }: { children: string }) {
  return (
    <ErrorText role="alert" style={styles.text}>
      {trimTrailingDot(children)}. Jika ada keluhan silakan klik{' '}
      <ErrorText
        role="link"
        onPress={() => Navigate('HelpCenterPage', { inHomePage: false })}
        style={styles.link}
      >
        icon help center
      </ErrorText>{' '}
      bawah.
    </ErrorText>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 13, lineHeight: 19, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
