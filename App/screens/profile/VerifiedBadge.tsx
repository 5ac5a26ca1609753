import { Image, StyleSheet } from 'react-native';

/** Whether a phone number or an e-mail address is known to be the customer's. */
export default function VerifiedBadge({ isVerified }: { isVerified: boolean }) {
  return (
    <Image
      accessible
      aria-label={isVerified ? 'Terverifikasi' : 'Belum verifikasi'}
      source={
        isVerified
          ? require('@/assets/images/domvela/verified_result.webp')
          : require('@/assets/images/domvela/unverified_badges.webp')
      }
      style={styles.badge}
    />
  );
}

const styles = StyleSheet.create({ badge: { width: 100, height: 20 } });
