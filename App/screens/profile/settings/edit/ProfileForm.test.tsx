import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { combined } from '@/store/records';
import UserActions from '@/store/user';
import type { UserProfile } from '@/types/customer';
import OwnProfile from './OwnProfile';

const rina = { customer_id: 1001, first_name: 'Rina', ktp: '', sex: 0 } as UserProfile;

test('a profile that is loaded again leaves what is being typed', async () => {
  const store = legacy_createStore(combined);
  store.dispatch(UserActions.userSuccess(rina));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <OwnProfile />
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.press(await screen.findByRole('button', { name: 'Ubah No KTP' }));
  fireEvent.changeText(screen.getByLabelText('No KTP'), '3173');
  await act(async () => {
    store.dispatch(UserActions.userSuccess({ ...rina, sex: 1 }));
  });
  expect(screen.getByLabelText('No KTP').props.value).toBe('3173');
  expect(screen.getByRole('radio', { name: 'Pria' })).toBeChecked();
});
