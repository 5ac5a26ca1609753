import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { ScreenProps } from '@/navigation/params';
import { OrderOfflineTypes } from '@/store/orderOffline';
import { combined } from '@/store/records';
import InstallationStatus from './OrderOfflineInstallationStatus';

jest.useFakeTimers();

test('the installer is located every half a minute, as long as the screen is open', () => {
  const store = legacy_createStore(combined);
  const dispatch = jest.spyOn(store, 'dispatch');
  const located = () =>
    dispatch.mock.calls.filter(
      ([{ type }]) => type === OrderOfflineTypes.INSTALLER_LOCATION_REQUEST,
    ).length;
  const props = {
    navigation: { canGoBack: () => true },
    route: { key: 'a', name: 'OrderOfflineInstallationStatus', params: { noTrans: 'IN1' } },
  } as unknown as ScreenProps<'OrderOfflineInstallationStatus'>;
  const screen = render(
    <Provider store={store}>
      <InstallationStatus {...props} />
    </Provider>,
  );
  expect(located()).toBe(1);
  act(() => jest.advanceTimersByTime(60_000));
  expect(located()).toBe(3);
  screen.unmount();
  jest.advanceTimersByTime(60_000);
  expect(located()).toBe(3);
  expect(store.getState().orderOffline.installerLocation).toBeNull();
});
