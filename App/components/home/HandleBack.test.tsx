import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { showToast } from '@/kit/toast/toasts';
import { isReadyRef, navigationRef } from '@/navigation/NavigationService';
import HandleBack from './HandleBack';

jest.mock('@/kit/toast/toasts', () => ({
  ...jest.requireActual('@/kit/toast/toasts'),
  showToast: jest.fn(),
}));

jest.useFakeTimers();

const Stack = createStackNavigator();
const Nothing = () => null;

/** Phones call the newest handler first, until one returns true. */
const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
  handlers.unshift(handler);
  return { remove: () => {} };
});
const exitApp = jest.spyOn(BackHandler, 'exitApp');

const press = () => act(async () => void handlers.some((handler) => handler({} as never)));
const open = (name: string) => act(async () => navigationRef.navigate(name as 'CartPage'));
const top = () => navigationRef.getCurrentRoute()?.name;

test('the back key closes any screen but the payment, and closes the app when pressed twice', async () => {
  render(
    <HandleBack>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          {['Homepage', 'CartPage', 'PaymentPage'].map((name) => (
            <Stack.Screen key={name} name={name} component={Nothing} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </HandleBack>,
  );
  isReadyRef.current = true;

  await press();
  expect(jest.mocked(showToast).mock.calls).toEqual([['Tekan sekali lagi untuk keluar']]);
  await open('CartPage');
  await open('PaymentPage');
  await press();
  expect(top()).toBe('PaymentPage');
  await act(async () => navigationRef.goBack());
  await press();
  expect(top()).toBe('Homepage');

  // Too late: the first press is forgotten.
  await act(async () => jest.advanceTimersByTimeAsync(7000));
  await press();
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(exitApp).not.toHaveBeenCalled();
  await press();
  expect(exitApp).toHaveBeenCalledTimes(1);
});
