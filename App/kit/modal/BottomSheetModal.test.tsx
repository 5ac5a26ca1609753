import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import BottomSheetModal from './BottomSheetModal';

const touchAt = (pageY: number) => ({ nativeEvent: { pageY } });

test('A sheet closes when its handle is dragged down, not up', async () => {
  jest.useFakeTimers();
  const onDismiss = jest.fn();
  await render(
    <BottomSheetModal modalVisible label="Alasan" onDismiss={onDismiss}>
      <Text>Sudah pindah</Text>
    </BottomSheetModal>,
  );
  const handle = screen.getByTestId('sheet-handle');
  const drag = async (from: number, to: number) => {
    await fireEvent(handle, 'responderGrant', touchAt(from));
    await fireEvent(handle, 'responderMove', touchAt(to));
    await fireEvent(handle, 'responderRelease', touchAt(to));
  };
  await drag(500, 200);
  await drag(500, 520);
  expect(onDismiss).not.toHaveBeenCalled();
  await drag(500, 700);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
