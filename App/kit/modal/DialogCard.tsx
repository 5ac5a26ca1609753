import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** Stays below what scrolls. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A card in the middle of a dialog. It scrolls where the window is lower than the card. */
export default function DialogCard({ style, footer, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.place, { marginVertical: Math.max(top, bottom) }]}>
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        style={styles.rest}
        contentContainerStyle={style}
      >
        {children}
      </ScrollView>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({ place: { flexShrink: 1 }, rest: { flexGrow: 0 } });
