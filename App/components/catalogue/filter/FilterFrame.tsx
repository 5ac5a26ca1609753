import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Lottie from '@/kit/animation/Lottie';
import Button from '@/kit/controls/Button';
import IconButton from '@/kit/controls/IconButton';
import { useAppSelector } from '@/store/hooks';
import { colors, SecondaryTextBold, space, TertiaryTextMedium } from '@/theme';

interface Props {
  isLoading?: boolean;
  /** Some of the choices are still loading. */
  isPending?: boolean;
  /** The list is loading with the new filter. */
  isApplying?: boolean;
  onReset: () => void;
  onClose: () => void;
  onApply: () => void;
  children: ReactNode;
}

/**
 * While some choices are loading, all are hidden, as late ones would move the others. After this
 * time the loaded ones are shown anyway.
 */
const PATIENCE_MS = 3000;

/** The layout of a filter page: its bar, the choices and the button "Terapkan". */
export default function FilterFrame({
  isLoading,
  isPending,
  isApplying,
  onReset,
  onClose,
  onApply,
  children,
}: Props) {
  const isLoadingDelivery = useAppSelector(
    ({ misc }) => misc.fetchingExpressDelivery && !misc.expressDelivery,
  );
  const [mayHideChoices, setMayHideChoices] = useState(true);
  const isWaiting = isLoading || (mayHideChoices && (isLoadingDelivery || isPending));

  useEffect(() => {
    const timer = setTimeout(() => setMayHideChoices(false), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <View style={styles.bar}>
        <Pressable role="button" hitSlop={16} onPress={onReset} style={styles.side}>
          <TertiaryTextMedium style={styles.link}>Reset</TertiaryTextMedium>
        </Pressable>
        <SecondaryTextBold role="heading" style={styles.title}>
          Filter
        </SecondaryTextBold>
        <IconButton
          icon="close"
          label="Tutup"
          color={colors.secondary}
          hitSlop={16}
          onPress={onClose}
          style={[styles.side, styles.right]}
        />
      </View>
      {isWaiting && (
        <View style={styles.loading}>
          <Lottie />
        </View>
      )}
      {/* The choices are mounted while hidden, as they load what they show. */}
      <View style={isWaiting ? styles.hidden : styles.shown}>
        <ScrollView
          accessibilityRole="search"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
        <View style={styles.foot}>
          <Button fullWidth title="Terapkan" busy={isApplying} onPress={onApply} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space.lg,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  side: { width: 60 },
  right: { alignItems: 'flex-end' },
  title: { flex: 1, fontSize: 18, textAlign: 'center' },
  link: { fontSize: 13 },
  loading: { flex: 1, justifyContent: 'center' },
  hidden: { display: 'none' },
  shown: { flex: 1 },
  content: { gap: space.lg, padding: space.lg },
  foot: { padding: space.lg, borderTopWidth: 1, borderTopColor: colors.lightGrey },
});
