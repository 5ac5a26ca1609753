import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { DeviceEventEmitter, KeyboardAvoidingView, StyleSheet, Text } from 'react-native';
import EasyModal, { type EasyModalRef } from '../modal/EasyModal';
import Page from './Page';

const HOME_BAR = 34;
const KEYBOARD = 336;
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 47, right: 0, bottom: 34, left: 0 }),
}));

const layout = { x: 0, y: 0, width: 390, height: 844 };

/** How much each part of the screen that avoids the keyboard leaves free for it. */
async function roomsForKeyboard() {
  const places = screen.UNSAFE_getAllByType(KeyboardAvoidingView);
  const frames = places.map(({ children }) => children[0] as (typeof places)[number]);
  const endCoordinates = { screenX: 0, screenY: 844 - KEYBOARD, width: 390, height: KEYBOARD };
  await act(async () => {
    for (const { props } of frames) props.onLayout({ persist() {}, nativeEvent: { layout } });
    DeviceEventEmitter.emit('keyboardWillShow', { duration: 0, endCoordinates });
  });
  return frames.map(({ props }) => StyleSheet.flatten(props.style).paddingBottom);
}

test('between a page’s button, or a sheet, and the keyboard there is no room for the home bar', async () => {
  const sheet = createRef<EasyModalRef>();
  render(
    <>
      <Page footer={<Text>Simpan</Text>} />
      <EasyModal ref={sheet} />
    </>,
  );
  await act(async () => sheet.current?.setModal(true));
  expect(await roomsForKeyboard()).toEqual([KEYBOARD - HOME_BAR, KEYBOARD - HOME_BAR]);
});

test('an iPhone makes room for the keyboard in a payment page by itself', async () => {
  render(
    <>
      <Page />
      <Page isWebPage />
    </>,
  );
  expect(await roomsForKeyboard()).toEqual([KEYBOARD, 0]);
});

test('the last button of a payment page isn’t covered by the phone’s own buttons', () => {
  render(
    <Page isWebPage>
      <Text>Bayar</Text>
    </Page>,
  );
  const frame = screen.getByText('Bayar').parent?.parent;
  expect(StyleSheet.flatten(frame?.props.style).paddingBottom).toBe(HOME_BAR);
});
