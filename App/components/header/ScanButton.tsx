import { Pressable, StyleSheet } from 'react-native';
import { Navigate } from '@/navigation/NavigationService';
import { colors } from '@/theme';
import Icon from '../icon/Icon';

export default function ScanButton({ color = colors.secondary }: { color?: string }) {
  return (
    <Pressable
      role="button"
      aria-label="Pindai barcode"
      hitSlop={2}
      onPress={() => Navigate('ScanPage')}
      style={styles.button}
    >
      <Icon name="scan" size={22} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
});
