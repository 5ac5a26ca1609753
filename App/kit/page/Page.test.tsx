import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { DeviceEventEmitter, KeyboardAvoidingView, StyleSheet, Text } from 'react-native';
import EasyModal, { type EasyModalRef } from '../modal/EasyModal';
import Page from './Page';

const HOME_BAR = 34;
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 47, right: 0, bottom: 34, left: 0 }),
}));

test('between a page’s button, or a sheet, and the keyboard there is no room for the home bar', async () => {
  const sheet = createRef<EasyModalRef>();
  render(
    <>
      <Page footer={<Text>Simpan</Text>} />
      <EasyModal ref={sheet} />
    </>,
  );
  await act(async () => sheet.current?.setModal(true));
  const places = screen.UNSAFE_getAllByType(KeyboardAvoidingView);
  expect(places).toHaveLength(2);
  const layout = { x: 0, y: 0, width: 390, height: 844 };
  const endCoordinates = { screenX: 0, screenY: 508, width: 390, height: 336 };
  for (const place of places) {
    const frame = place.children[0] as typeof place;
    await act(async () => {
      frame.props.onLayout({ persist() {}, nativeEvent: { layout } });
      DeviceEventEmitter.emit('keyboardWillShow', { duration: 0, endCoordinates });
    });
    expect(StyleSheet.flatten(frame.props.style).paddingBottom).toBe(336 - HOME_BAR);
  }
});
