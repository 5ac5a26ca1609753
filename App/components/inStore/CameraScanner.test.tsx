import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { CameraView } from 'expo-camera';
import Front from '@/kit/page/Front';
import { appState } from '@/platform/appState';
import CameraScanner from './CameraScanner';

test('the shopper is told when the camera fails to start; returning to the app tries again', async () => {
  const changeSpy = jest.spyOn(appState, 'onChange');
  render(<CameraScanner />);
  const camera = await waitFor(() => screen.UNSAFE_getByType(CameraView));
  fireEvent(camera, 'mountError', {});
  screen.getByText(/^Kamera belum dapat dipakai/);
  act(() => changeSpy.mock.lastCall?.[0](true));
  await waitFor(() => expect(screen.UNSAFE_getByType(CameraView) === camera).toBe(false));
});

test('the camera is on only while its page is in front', async () => {
  const pageInFront = (isInFront: boolean) => (
    <Front isInFront={isInFront}>
      <CameraScanner />
    </Front>
  );
  render(pageInFront(true));
  await waitFor(() => screen.UNSAFE_getByType(CameraView));
  screen.rerender(pageInFront(false));
  await waitFor(() => expect(screen.UNSAFE_queryAllByType(CameraView).length).toBe(0));
});
