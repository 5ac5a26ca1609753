import { type CSSProperties, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { backKey } from '@/platform/backKey';
import type { LayerProps } from './layerProps';

export default function Layer({ role, label, onRequestClose, children }: LayerProps) {
  const ref = useRef<HTMLDialogElement>(null);
  const requestClose = useEffectEvent(() => onRequestClose?.());

  useLayoutEffect(() => {
    const dialog = ref.current;
    const focused = document.activeElement;
    dialog?.showModal();
    // A field that has asked for the focus keeps it.
    if (focused instanceof HTMLElement && dialog?.contains(focused)) focused.focus();
    else dialog?.focus();
    return () => dialog?.close();
  }, []);

  const takesKey = Boolean(onRequestClose);
  useEffect(() => {
    if (!takesKey) return;
    return backKey.onPress(() => {
      requestClose();
      return true;
    });
  }, [takesKey]);

  return (
    <dialog
      ref={ref}
      role={role}
      aria-label={label}
      tabIndex={-1}
      style={column}
      onKeyDown={(event) => {
        if (event.key !== 'Escape') return;
        event.preventDefault();
        event.stopPropagation();
        onRequestClose?.();
      }}
      onCancel={(event) => {
        event.preventDefault();
        event.stopPropagation();
        onRequestClose?.();
      }}
    >
      {children}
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
