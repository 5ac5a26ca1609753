import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GoBack } from '@/navigation/NavigationService';
import { colors, PrimaryTextBold, space } from '@/theme';

interface Props {
  back?: boolean;
  pageName?: string;
}

export default function HeaderComponent({ back, pageName }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top + space.md }]}>
      {back && (
        <Pressable role="button" aria-label="Kembali" onPress={GoBack}>
          <PrimaryTextBold style={styles.title}>‹</PrimaryTextBold>
        </Pressable>
      )}
      <PrimaryTextBold role="heading" style={styles.title}>
        {pageName}
      </PrimaryTextBold>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: space.md,
    padding: space.md,
    backgroundColor: colors.secondary,
  },
  title: { color: 'white', fontSize: 19 },
});
