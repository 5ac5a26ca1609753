interface SystemAlertButton {
  text: string;
  onPress?: () => void;
}

export interface SystemAlertContent {
  id: number;
  title: string;
  message: string;
  buttons: SystemAlertButton[];
}

let count = 0;
let show: (alert: SystemAlertContent) => void = () => {};

/** A dialog over everything else, with "OK" when no buttons are given. */
export function showAlert(title: string, message = '', buttons?: SystemAlertButton[]) {
  count += 1;
  show({ id: count, title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }] });
}

/** AppRoot shows the alerts. */
export function onSystemAlert(listener: typeof show) {
  show = listener;
  return () => {
    show = () => {};
  };
}
