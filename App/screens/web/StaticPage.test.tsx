import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { legacy_createStore } from 'redux';
import AppConfig from '@/config/AppConfig';
import { GoBack, NavigateTo } from '@/navigation/NavigationService';
import { storeReducer } from '@/store/records';
import { connect } from '../../../backend/connect';
import { renderScreen } from '../../../scripts/test/renderScreen';
import StaticPage from './StaticPage';

jest.mock('@/navigation/NavigationService');

const open = () => {
  const itemDetail = { data: { url_key: AppConfig.urlTnc } };
  renderScreen(legacy_createStore(storeReducer), StaticPage, { itemDetail });
};

test('the back arrow leaves a page on which no link was followed', () => {
  open();
  fireEvent.press(screen.getByRole('button', { name: 'Kembali' }));
  expect(GoBack).toHaveBeenCalledTimes(1);
});

test('the back arrow leads from a page whose server has failed to the one before', () => {
  // The view of the tests takes no commands.
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  open();
  const view = screen.getByLabelText('Halaman Domvela');
  fireEvent(view, 'httpError', { nativeEvent: { statusCode: 503 } });
  fireEvent(view, 'loadingFinish', { nativeEvent: { canGoBack: true } });
  fireEvent.press(screen.getByRole('button', { name: 'Kembali' }));
  fireEvent(view, 'loadingFinish', { nativeEvent: { canGoBack: false } });
  expect(screen.queryByText('Coba Lagi')).toBeNull();
});

test('a link with a query and a fragment opens its screen', async () => {
  connect();
  NativeModules.RNCWebViewModule.shouldStartLoadWithLockIdentifier = jest.fn();
  open();
  const url = `${AppConfig.baseURLmobile}furniture/meja%2Dmakan.html?itm_source=faq#ulasan`;
  fireEvent(screen.getByLabelText('Halaman Domvela'), 'shouldStartLoadWithRequest', {
    nativeEvent: { url, lockIdentifier: 1 },
  });
  await waitFor(() => expect(NavigateTo).toHaveBeenCalledTimes(1));
  expect(jest.mocked(NavigateTo).mock.calls[0]?.[0].route).toBe('ProductCataloguePage');
});
