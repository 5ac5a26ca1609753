import { StyleSheet } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import { Navigate } from '@/navigation/NavigationService';
import { colors } from '@/theme';

export default function ScanButton({ color = colors.secondary }: { color?: string }) {
  return (
    <IconButton
      icon="scan"
      label="Pindai barcode"
      size={20}
      color={color}
      hitSlop={4}
      onPress={() => Navigate('ScanPage')}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 40 },
});
