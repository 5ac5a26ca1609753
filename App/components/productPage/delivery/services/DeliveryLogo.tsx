import { Image, StyleSheet } from 'react-native';
import { dimensions } from '@/theme';

const logos = {
  reguler: {
    label: 'Kurir Reguler',
    active: require('@/assets/images/delivery-logo/reguler-active.webp'),
    inactive: require('@/assets/images/delivery-logo/reguler-inactive.webp'),
  },
  ownFleet: {
    label: 'Domvela Delivery',
    active: require('@/assets/images/delivery-logo/ownfleet-domvela-active.webp'),
    inactive: require('@/assets/images/delivery-logo/ownfleet-domvela-inactive.webp'),
  },
  sameDay: {
    label: 'Same Day Delivery',
    active: require('@/assets/images/delivery-logo/same-day-active.webp'),
    inactive: require('@/assets/images/delivery-logo/same-day-inactive.webp'),
  },
  instant: {
    label: 'Instant Delivery',
    active: require('@/assets/images/delivery-logo/instant-delivery-pdp-active.webp'),
    inactive: require('@/assets/images/delivery-logo/instant-delivery-pdp-inactive.webp'),
  },
};

export const LOGO_HEIGHT = dimensions.width * 0.1;

interface Props {
  name: keyof typeof logos;
  active: boolean;
}

export const logoText = ({ name, active }: Props) =>
  `${logos[name].label}: ${active ? 'tersedia' : 'tidak tersedia'}`;

export default function DeliveryLogo({ name, active }: Props) {
  return (
    <Image
      source={logos[name][active ? 'active' : 'inactive']}
      accessible
      aria-label={logoText({ name, active })}
      style={styles.logo}
    />
  );
}

const styles = StyleSheet.create({
  logo: { width: dimensions.width * 0.3, height: LOGO_HEIGHT, resizeMode: 'contain' },
});
