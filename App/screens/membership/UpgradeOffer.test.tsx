import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import RegisterActions from '@/store/register';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import { renderScreen } from '../../../scripts/test/renderScreen';
import MembershipPage from './MembershipPage';
import UpgradeOffer from './UpgradeOffer';

const { backend, store, signIn } = createCustomerStore();

test('the upgrade is for the card of a new member, though the profile still lacks that card', async () => {
  await signIn('tono@example.test');
  store.dispatch(RegisterActions.registerOrvSuccess({ groups: { ZBT: 'TOM0002007' } }));
  renderScreen(store, UpgradeOffer, { route: 'ZBT' });
  fireEvent.press(screen.getByRole('button', { name: 'Tingkatkan Membership' }));
  await waitFor(async () => {
    const itemsRequest = (await backend.requests()).find(({ path }) => path.endsWith('/items'));
    expect(JSON.stringify(itemsRequest?.body)).toMatch('temp_member=TOM0002007');
  });
});

test('a temporary card can be upgraded from the page that shows its number', async () => {
  const { group } = await signIn('maya@example.test');
  const { navigation } = renderScreen(store, MembershipPage, { route: 'ZBT' });
  expect(screen.getByLabelText('ID Orv')).toHaveProp('value', group?.ZBT);
  fireEvent.press(screen.getByRole('button', { name: 'Tingkatkan status membership' }));
  expect(navigation.navigate).toHaveBeenCalledWith('MemberUpgrade', { route: 'ZBT' });
});
