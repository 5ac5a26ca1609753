import { Pressable, StyleSheet, View } from 'react-native';
import { colors, PrimaryTextMedium, space } from '@/theme';
import Icon from '../icon/Icon';

/** Below a list whose next page has failed. */
export default function RetryFooter({ onPress }: { onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.footer}>
      <PrimaryTextMedium>Coba Lagi</PrimaryTextMedium>
      <View style={styles.circle}>
        <Icon name="refresh" color="white" />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', alignSelf: 'center', gap: space.sm, padding: space.lg },
  circle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.secondary,
  },
});
