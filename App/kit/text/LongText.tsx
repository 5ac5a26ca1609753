import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PrimaryText, TertiaryTextMedium } from '@/theme';

/** A text that shows its first lines, and on request all of them. */
export default function LongText({ children }: { children: string }) {
  const [{ isOpen, wholeHeight, shortHeight }, set] = useState({
    isOpen: false,
    wholeHeight: 0,
    shortHeight: 0,
  });
  return (
    <View>
      <PrimaryText
        numberOfLines={isOpen ? undefined : 3}
        onLayout={({ nativeEvent }) =>
          set((before) =>
            before.isOpen ? before : { ...before, shortHeight: nativeEvent.layout.height },
          )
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
      {shortHeight > 0 && wholeHeight > shortHeight + 1 && (
        <Pressable
          role="button"
          aria-expanded={isOpen}
          hitSlop={14}
          onPress={() => set({ isOpen: !isOpen, wholeHeight, shortHeight })}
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
