import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PrimaryText, TertiaryTextMedium } from '@/theme';

/** A text that shows its first lines, and on request all of them. */
export default function LongText({ children }: { children: string }) {
  const [{ isOpen, wholeHeight, shownHeight }, set] = useState({
    isOpen: false,
    wholeHeight: 0,
    shownHeight: 0,
  });
  const isLong = isOpen || wholeHeight > shownHeight + 1;
  return (
    <View>
      <PrimaryText
        numberOfLines={isOpen ? undefined : 3}
        onLayout={({ nativeEvent }) =>
          set((before) => ({ ...before, shownHeight: nativeEvent.layout.height }))
        }
        style={styles.text}
      >
        {children}
      </PrimaryText>
      {/* Measures the height of the whole text. */}
      <View aria-hidden style={styles.measure}>
        <PrimaryText
          onLayout={({ nativeEvent }) =>
            set((before) => ({ ...before, wholeHeight: nativeEvent.layout.height }))
          }
          style={styles.text}
        >
          {children}
        </PrimaryText>
      </View>
      {shownHeight > 0 && isLong && (
        <Pressable
          role="button"
          aria-expanded={isOpen}
          hitSlop={14}
          onPress={() => set({ isOpen: !isOpen, wholeHeight, shownHeight })}
          style={styles.link}
        >
          <TertiaryTextMedium>{isOpen ? 'Show less' : 'Show more'}</TertiaryTextMedium>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 21 },
  measure: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  link: { alignSelf: 'flex-start', paddingVertical: 4 },
});
