import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { createTestStore } from '../../../scripts/test/appStore';
import { renderScreen } from '../../../scripts/test/renderScreen';
import HelpCenterPage from './HelpCenterPage';

test('a shopper whose phone lacks the app for the chat is told so', async () => {
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app'));
  renderScreen(createTestStore().store, HelpCenterPage);
  fireEvent.press(screen.getByRole('button', { name: 'Chat Dengan Domvela' }));
  await screen.findByText('Anda belum memiliki aplikasi whatsapp');
});
