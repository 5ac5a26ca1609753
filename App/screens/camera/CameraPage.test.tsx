import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import * as manipulator from 'expo-image-manipulator';
import * as picker from 'expo-image-picker';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore, type UnknownAction } from 'redux';
import AlertModal from '@/kit/modal/AlertModal';
import { type RootState, storeReducer } from '@/store/records';
import ReturnHandlerActions from '@/store/returnHandler';
import ReviewHandlerActions from '@/store/reviewHandler';
import CameraPage from './CameraPage';

jest.mock('expo-image-picker');
jest.mock('expo-image-manipulator');
jest.mock('@/kit/motion/nativeDriver', () => ({ movesNatively: false }));

type Props = ComponentProps<typeof CameraPage>;

const slot = {
  origin: 'return-refund',
  qtyIndex: 1,
  imageIndex: 2,
  itemIndex: 3,
  salesOrderItemId: 77,
} as const;

test.each([
  [{ data: slot }, ReturnHandlerActions.setImageForUpload, { id: '53-77' }],
  [
    { data: { priority: 21, image_url: 'old.jpg' } },
    ReturnHandlerActions.setImageForUpload,
    { id: 21 },
  ],
  [undefined, ReviewHandlerActions.reviewUploadImageRequest, {}],
])(
  'without a camera, a large photo of the gallery is sent small: %j',
  async (params, { type }, name) => {
    jest
      .mocked(picker.requestCameraPermissionsAsync)
      .mockResolvedValue({ granted: false } as picker.CameraPermissionResponse);
    jest.mocked(picker.launchImageLibraryAsync).mockResolvedValue({
      canceled: false,
      assets: [{ uri: 'file:///photo.heic', width: 3000, height: 4000 }],
    });
    const smallImage = 'c21hbGw=';
    jest.mocked(manipulator.ImageManipulator.manipulate).mockImplementation((_, limits) => {
      const { maxWidth = 3000, maxHeight = 4000 } = limits ?? {};
      const base64 = Math.max(maxWidth, maxHeight) > 1200 ? 'A'.repeat(3_000_000) : smallImage;
      const picture = { saveAsync: async () => ({ base64 }), release() {} };
      return { renderAsync: async () => picture, release() {} } as never;
    });

    const sentActions: UnknownAction[] = [];
    const store = legacy_createStore((state: RootState | undefined, action) => {
      sentActions.push(action);
      return storeReducer(state, action);
    });
    let isOpen = true;
    const page = {
      navigation: { canGoBack: () => true, isFocused: () => isOpen },
      route: { params },
    } as unknown as Props;
    render(
      <Provider store={store}>
        <CameraPage {...page} />
      </Provider>,
    );
    await screen.findByText(/^Kamera tidak dapat dibuka/);
    fireEvent.press(screen.getByText('Pilih dari Galeri'));
    fireEvent.press(await screen.findByText('Gunakan Foto'));
    isOpen = false;
    fireEvent.press(screen.getByText('Gunakan Foto'));
    expect(sentActions.filter((action) => action.type === type)).toEqual([
      { type, data: { ...name, image: `data:image/jpeg;base64,${smallImage}` } },
    ]);
  },
);

test('the camera waits until the dialog that led to it has gone', async () => {
  const permissionRequest = jest.mocked(picker.requestCameraPermissionsAsync).mockClear();
  const page = { navigation: {}, route: {} } as unknown as Props;
  const pageWithDialog = (isOpen: boolean) => (
    <Provider store={legacy_createStore(storeReducer)}>
      <AlertModal modalVisible={isOpen} title="Beri Ulasan" />
      <CameraPage {...page} />
    </Provider>
  );
  render(pageWithDialog(true));
  await screen.findByText('Beri Ulasan');
  screen.rerender(pageWithDialog(false));
  screen.getByText('Beri Ulasan');
  expect(permissionRequest).not.toHaveBeenCalled();
  await waitFor(() => expect(permissionRequest).toHaveBeenCalled());
  expect(screen.queryByText('Beri Ulasan')).toBeNull();
});
