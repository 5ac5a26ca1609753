import {
  type CSSProperties,
  type PointerEvent,
  type SyntheticEvent,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { backKey } from '@/platform/backKey';
import type { LayerProps } from './layerProps';

/** A click beside the app's column counts as one in its upper corner, where the backdrop is. */
function pressBeside({ target, currentTarget, button }: PointerEvent<HTMLDialogElement>) {
  if (target !== currentTarget || button) return;
  const { left, top } = currentTarget.getBoundingClientRect();
  const corner = document.elementFromPoint(left + 1, top + 1);
  if (corner instanceof HTMLElement) corner.click();
}

/** React would pass a click in the dialog on to the row that renders the dialog, and press that. */
const stopAtDialog = (event: SyntheticEvent) => event.stopPropagation();

export default function Layer({ role, label, isCovered, onRequestClose, children }: LayerProps) {
  const ref = useRef<HTMLDialogElement>(null);
  const requestClose = useEffectEvent(() => onRequestClose?.());

  useLayoutEffect(() => {
    if (isCovered) return;
    const dialog = ref.current;
    const focusedElement = document.activeElement;
    dialog?.showModal();
    // A field of the dialog that already has the focus keeps it.
    if (focusedElement instanceof HTMLElement && dialog?.contains(focusedElement))
      focusedElement.focus();
    else dialog?.focus();
    return () => dialog?.close();
  }, [isCovered]);

  const takesBackKey = Boolean(onRequestClose);
  useEffect(() => {
    if (!takesBackKey) return;
    return backKey.onPress(() => {
      requestClose();
      return true;
    });
  }, [takesBackKey]);

  return (
    <dialog
      ref={ref}
      role={role}
      aria-label={label}
      tabIndex={-1}
      style={column}
      onClick={stopAtDialog}
      onPointerDown={pressBeside}
      onKeyDown={(event) => {
        event.stopPropagation();
        if (event.key !== 'Escape') return;
        event.preventDefault();
        onRequestClose?.();
      }}
      onCancel={(event) => {
        event.preventDefault();
        event.stopPropagation();
        onRequestClose?.();
      }}
    >
      <View onStartShouldSetResponder={() => true} style={styles.all}>
        {children}
      </View>
    </dialog>
  );
}

/** As wide as the column that the app stands in. */
const column: CSSProperties = {
  position: 'fixed',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  maxWidth: 430,
  height: '100%',
  maxHeight: 'none',
  margin: '0 auto',
  padding: 0,
  border: 0,
  outline: 'none',
  overflow: 'hidden',
  background: 'transparent',
};

const styles = StyleSheet.create({ all: { flex: 1 } });
