import { fireEvent, type screen } from '@testing-library/react-native';

/** Presses a control unless a view around it takes the tap first, which `fireEvent` alone ignores. */
export function tap(control: ReturnType<typeof screen.getByText>) {
  for (let view = control.parent; view; view = view.parent)
    if (view.props.onStartShouldSetResponderCapture?.()) return;
  fireEvent.press(control);
}
