import { fireEvent, screen } from '@testing-library/react-native';
import { legacy_createStore } from 'redux';
import AppConfig from '@/config/AppConfig';
import { GoBack } from '@/navigation/NavigationService';
import { storeReducer } from '@/store/records';
import { renderScreen } from '../../../scripts/test/renderScreen';
import StaticPage from './StaticPage';

jest.mock('@/navigation/NavigationService');

test('the back arrow leaves a page on which no link was followed', () => {
  const itemDetail = { data: { url_key: AppConfig.urlTnc } };
  renderScreen(legacy_createStore(storeReducer), StaticPage, { itemDetail });
  fireEvent.press(screen.getByRole('button', { name: 'Kembali' }));
  expect(GoBack).toHaveBeenCalledTimes(1);
});
