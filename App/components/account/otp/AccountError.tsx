import { StyleSheet } from 'react-native';
import { trimTrailingDot } from '@/basics/format';
import { Navigate } from '@/navigation/NavigationService';
import { ErrorText } from '@/theme';

/**
 * Says what failed and where to get help. The text mentions a help button that the keyboard hides,
 * so the words for it are a link themselves.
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
