import { useEffect, useState } from 'react';
import { onSystemAlert, type SystemAlertContent } from '@/platform/showAlert';
import AlertModal from '../modal/AlertModal';
import { createModalQueue, ModalQueue } from '../modal/modalQueue';

/** An alert waits for other alerts, but for no modal of a screen. */
const queue = createModalQueue();

/** Shows the system alerts of the whole app, one after the other. Only `AppRoot` renders it. */
export default function SystemAlert() {
  const [alerts, setAlerts] = useState<SystemAlertContent[]>([]);
  const [firstAlert] = alerts;

  useEffect(() => onSystemAlert((alert) => setAlerts((waiting) => [...waiting, alert])), []);

  const close = () => setAlerts(([, ...waiting]) => waiting);
  if (!firstAlert) return null;
  return (
    <ModalQueue value={queue}>
      <AlertModal
        key={firstAlert.id}
        modalVisible
        disableAnimation
        title={firstAlert.title}
        message={firstAlert.message}
        buttons={firstAlert.buttons.map(({ text, onPress }, index) => ({
          text,
          buttonPrimary: index === firstAlert.buttons.length - 1,
          onPress: () => {
            close();
            onPress?.();
          },
        }))}
      />
    </ModalQueue>
  );
}
