import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import LogActions from '@/store/log';
import MiscActions from '@/store/misc';
import PrevSearchActions from '@/store/prevSearch';
import { storeReducer } from '@/store/records';
import { tap } from '../../../../../scripts/test/tap';
import SearchStart from './SearchStart';

afterEach(() => jest.useRealTimers());

function renderSearchStart() {
  const store = legacy_createStore(storeReducer);
  const search = jest.fn();
  render(
    <Provider store={store}>
      <SearchStart onSearch={search} />
    </Provider>,
  );
  return { store, search };
}

test('popular keywords that come after the promotions stand below them', () => {
  jest.useFakeTimers();
  const { store } = renderSearchStart();
  const value_list = JSON.stringify([{ name: 'Gratis Ongkir' }]);
  act(() => {
    store.dispatch(MiscActions.miscGetCustomSuccess({ identifier: '', value_list }));
    jest.advanceTimersByTime(3000);
  });
  act(() => store.dispatch(LogActions.popularSearchSuccess(['sofa'])));
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(texts).toEqual(['Pencarian Populer', 'Gratis Ongkir', 'sofa']);
});

test('a double tap removes one search, and doesn’t touch what moves to its place', () => {
  jest.useFakeTimers();
  const { store, search } = renderSearchStart();
  act(() => {
    for (const keyword of ['sofa', 'meja'])
      store.dispatch(PrevSearchActions.prevSearchAdd(keyword));
    store.dispatch(LogActions.popularSearchSuccess(['rak']));
  });
  act(() => jest.advanceTimersByTime(3000));
  for (const name of ['Hapus meja', 'Hapus sofa']) tap(screen.getByLabelText(name));
  expect(store.getState().prevSearch.data).toEqual(['sofa']);
  act(() => jest.advanceTimersByTime(1000));
  tap(screen.getByLabelText('Hapus sofa'));
  tap(screen.getByText('rak'));
  expect(search).not.toHaveBeenCalled();
});

test('“Hapus Semua” also removes the older searches that aren’t shown', () => {
  const { store } = renderSearchStart();
  const keywords = ['sofa', 'meja', 'lampu', 'rak', 'kasur', 'lemari', 'kursi', 'karpet'];
  act(() => {
    for (const keyword of keywords) store.dispatch(PrevSearchActions.prevSearchAdd(keyword));
  });
  expect(screen.queryByRole('button', { name: 'Cari sofa' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Hapus Semua' }));
  expect(screen.queryByText('Pencarian Terakhir')).toBeNull();
});
