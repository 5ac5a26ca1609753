import { act } from '@testing-library/react-native';
import { legacy_createStore } from 'redux';
import { OrderOfflineTypes } from '@/store/orderOffline';
import { storeReducer } from '@/store/records';
import { renderScreen } from '../../../../../scripts/test/renderScreen';
import InstallationStatus from './OrderOfflineInstallationStatus';

jest.useFakeTimers();

test('the installer is located every half a minute, as long as the screen is open', () => {
  const store = legacy_createStore(storeReducer);
  const dispatch = jest.spyOn(store, 'dispatch');
  const countRequests = (request: string = OrderOfflineTypes.INSTALLER_LOCATION_REQUEST) =>
    dispatch.mock.calls.filter(([{ type }]) => type === request).length;
  const screen = renderScreen(store, InstallationStatus, { noTrans: 'IN1' });
  expect(countRequests()).toBe(1);
  act(() => jest.advanceTimersByTime(60_000));
  expect(countRequests()).toBe(3);
  screen.unmount();
  jest.advanceTimersByTime(60_000);
  expect(countRequests()).toBe(3);
  // Another request for the status would hide the map each time.
  expect(countRequests(OrderOfflineTypes.INSTALLATION_STATUS_REQUEST)).toBe(1);
  expect(store.getState().orderOffline.installerLocation).toBeNull();
});
