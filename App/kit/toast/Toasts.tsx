import { useContext, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryTextMedium, radii, space } from '@/theme';
import { EnclosingDialogContext, useTopmostDialog } from './dialogStack';
import { shownToasts } from './toasts';

/**
 * The toasts of the whole app, each one for as long as it takes to read. Only the uppermost dialog,
 * or else the page, shows them: elsewhere they would lie below it, and screen readers wouldn't find
 * them.
 */
export default function Toasts() {
  const toasts = useSyncExternalStore(shownToasts.subscribe, shownToasts.get, shownToasts.get);
  const surface = useContext(EnclosingDialogContext);
  const isUppermost = useTopmostDialog() === surface;
  return (
    // Browsers announce a text that is added to this view, not one that is rendered with it.
    <View style={[styles.place, surface && styles.overDialog]} role="status">
      {isUppermost &&
        toasts.map(({ id, text }) => (
          <PrimaryTextMedium key={id} style={styles.text}>
            {text}
          </PrimaryTextMedium>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: 25,
    left: 25,
    bottom: '30%',
    alignItems: 'center',
    gap: space.sm,
    pointerEvents: 'none',
  },
  // A dialog has its buttons below.
  overDialog: { top: '12%', bottom: 'auto' },
  text: {
    color: 'white',
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
    borderRadius: radii.lg,
    backgroundColor: 'rgba(25, 40, 62, 0.9)',
  },
});
