import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Keyboard, Text } from 'react-native';
import { deviceDetails } from '@/platform/deviceDetails';
import { screenReaderFaults } from '../../../scripts/test/screenReader';
import AboveScreens from './AboveScreens';
import AlertModal from './AlertModal';
import BottomSheetModal from './BottomSheetModal';
import EasyModal, { type EasyModalRef } from './EasyModal';

jest.useFakeTimers();
jest.mock('../motion/nativeDriver', () => ({ movesNatively: false }));

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function place(props = {}) {
  const sheet = createRef<EasyModalRef>();
  render(
    <EasyModal ref={sheet} close {...props}>
      <Text>Isi</Text>
    </EasyModal>,
  );
  return (...values: Parameters<EasyModalRef['setModal']>) =>
    act(() => sheet.current?.setModal(...values));
}

test('a sheet opens, toggles, and calls back only once it has closed', () => {
  const onOpened = jest.fn();
  const onClosed = jest.fn();
  const setModal = place();
  setModal(false, onClosed);
  setModal(true, onOpened);
  pass(300);
  screen.getByText('Isi');
  expect(onClosed).not.toHaveBeenCalled();

  setModal(false, onClosed);
  expect(onClosed).not.toHaveBeenCalled();
  pass(200);
  expect(screen.queryByText('Isi')).toBeNull();
  expect([onClosed.mock.calls.length, onOpened.mock.calls.length]).toEqual([1, 0]);

  setModal();
  screen.getByText('Isi');
});

test('the keyboard closes before a sheet opens, and not once a field of the sheet may have it', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementationOnce(() => {
    expect(screen.queryByText('Isi')).toBeNull();
  });
  place()(true);
  screen.getByText('Isi');
  pass(300);
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test('a sheet that is opened again at the moment at which it has gone is shown', () => {
  const setModal = place();
  setModal(true);
  pass(300);
  setModal(false);
  act(() => {
    jest.advanceTimersByTime(200);
    setModal(true);
  });
  screen.getByText('Isi');
});

test('a sheet that cannot be closed stays, and still tells that somebody tried', () => {
  const onClosed = jest.fn();
  const setModal = place({ noclose: true, onClosed });
  setModal(true);
  pass(300);
  fireEvent.press(screen.getByRole('button', { name: 'Tutup' }));
  setModal(false);
  pass(300);
  screen.getByText('Isi');
  expect(onClosed).toHaveBeenCalledTimes(1);
});

test('a second tap on a button that closes its modal does nothing more', () => {
  const remove = jest.fn();
  const card = (isVisible: boolean) => (
    <AlertModal
      modalVisible={isVisible}
      onDismiss={remove}
      title="Hapus?"
      buttons={[{ text: 'Hapus', onPress: remove }]}
    />
  );
  render(card(true));
  pass(300);
  const button = screen.getByRole('button', { name: 'Hapus' });
  fireEvent.press(button);
  screen.rerender(card(false));
  fireEvent.press(button);
  expect(remove).toHaveBeenCalledTimes(1);
});

test('of two modals the second waits until the first has gone; one inside the other does not', () => {
  const sheet = createRef<EasyModalRef>();
  const page = (isVisible: boolean, isInnerVisible: boolean) => (
    <>
      <EasyModal ref={sheet}>
        <Text>Lembar</Text>
        <AlertModal modalVisible={isInnerVisible} title="Di dalam" />
      </EasyModal>
      <AlertModal modalVisible={isVisible} title="Di samping" />
    </>
  );
  render(page(false, true));
  act(() => sheet.current?.setModal(true));
  pass(300);
  screen.getByText('Di dalam');

  screen.rerender(page(true, false));
  pass(400);
  expect(screen.queryByText('Di samping')).toBeNull();
  act(() => sheet.current?.setModal(false));
  pass(200);
  expect(screen.queryByText('Lembar')).toBeNull();
  screen.getByText('Di samping');
});

function Price() {
  const [isOn, turnOn] = useState(false);
  return <Text onPress={() => turnOn(true)}>{`Harga ${isOn}`}</Text>;
}

test.each([
  { system: 'ios' as const, after: 'Harga true' },
  { system: 'android' as const, after: 'Harga false' },
])(
  'a modal steps aside for one that concerns the whole app, and comes back ($system: $after)',
  async ({ system, after }) => {
    jest.replaceProperty(deviceDetails, 'system', system);
    const page = (isAbove: boolean) => (
      <AboveScreens
        screens={
          <BottomSheetModal modalVisible label="Filter">
            <Price />
          </BottomSheetModal>
        }
      >
        <AlertModal modalVisible={isAbove} title="Di atas" />
      </AboveScreens>
    );
    render(page(false));
    await act(async () => jest.advanceTimersByTime(400));
    fireEvent.press(screen.getByText('Harga false'));

    await screen.rerenderAsync(page(true));
    await act(async () => jest.advanceTimersByTime(400));
    expect(JSON.stringify(screen.toJSON())).not.toContain('Harga');
    screen.getByText('Di atas');

    await screen.rerenderAsync(page(false));
    await act(async () => jest.advanceTimersByTime(400));
    screen.getByText(after);
  },
);

test('a screen reader finds the content of a dialog, and no element that fills the screen', () => {
  const text = <Text>Isi</Text>;
  const dialogs = [
    <AlertModal key="card" modalVisible title="Hapus?" buttons={[]} onDismiss={() => {}} />,
    <BottomSheetModal key="sheet" modalVisible label="Alasan" onDismiss={() => {}}>
      {text}
    </BottomSheetModal>,
  ];
  for (const dialog of dialogs) {
    render(dialog);
    expect(screenReaderFaults(screen.toJSON())).toEqual([]);
    screen.unmount();
  }
  for (const props of [{ close: true }, { close: false, noclose: true }, { close: false }]) {
    place(props)(true);
    expect(screenReaderFaults(screen.toJSON())).toEqual([]);
    screen.unmount();
  }
});
