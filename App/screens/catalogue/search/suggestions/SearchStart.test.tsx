import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import LogActions from '@/store/log';
import MiscActions from '@/store/misc';
import { storeReducer } from '@/store/records';
import SearchStart from './SearchStart';

afterEach(() => jest.useRealTimers());

test('popular keywords that come after the promotions stand below them', () => {
  jest.useFakeTimers();
  const store = legacy_createStore(storeReducer);
  render(
    <Provider store={store}>
      <SearchStart onSearch={jest.fn()} />
    </Provider>,
  );
  const value_list = JSON.stringify([{ name: 'Gratis Ongkir' }]);
  act(() => {
    store.dispatch(MiscActions.miscGetCustomSuccess({ identifier: '', value_list }));
    jest.advanceTimersByTime(3000);
  });
  act(() => store.dispatch(LogActions.popularSearchSuccess(['sofa'])));
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(texts).toEqual(['Pencarian Populer', 'Gratis Ongkir', 'sofa']);
});
