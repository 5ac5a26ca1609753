import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card in the middle of a dialog. It scrolls where the window is lower than the card. */
export default function DialogCard({ style, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.place, { marginVertical: Math.max(top, bottom) }]}
      contentContainerStyle={style}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ place: { flexGrow: 0 } });
