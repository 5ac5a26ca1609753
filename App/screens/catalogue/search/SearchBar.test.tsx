import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { storeReducer } from '@/store/records';
import SearchBar from './SearchBar';

const search = jest.fn();

function Bar() {
  const [keyword, setKeyword] = useState('');
  return <SearchBar keyword={keyword} onChange={setKeyword} onSubmit={() => search(keyword)} />;
}

test('the whole word is searched when a slow phone reports its last letters together with the key', () => {
  render(
    <Provider store={legacy_createStore(storeReducer)}>
      <Bar />
    </Provider>,
  );
  const field = screen.getByLabelText('Kata pencarian');
  fireEvent.changeText(field, 'lamp');
  act(() => {
    fireEvent.changeText(field, 'lampu');
    fireEvent(field, 'submitEditing');
  });
  expect(search.mock.calls).toEqual([['lampu']]);
});
