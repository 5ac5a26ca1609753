import { act, renderHook } from '@testing-library/react-native';
import { useSuggestions } from './useSuggestions';

const mockSearch = jest.fn();
jest.mock('@/shop/search/client', () => ({ searchProducts: () => mockSearch() }));
jest.mock('@/http/send', () => ({
  ...jest.requireActual('@/http/send'),
  send: async (_: unknown, keyword: string) => ({ data: { data: [{ query: `${keyword} kayu` }] } }),
}));

test('a typo that is corrected before its products have come leaves no suggestions behind', async () => {
  jest.useFakeTimers();
  mockSearch.mockResolvedValueOnce({ hits: [] }).mockReturnValueOnce(new Promise(() => {}));
  const { result, rerender } = renderHook((keyword: string) => useSuggestions(keyword, false), {
    initialProps: '',
  });
  const type = async (keyword: string) => {
    rerender(keyword);
    await act(() => jest.advanceTimersByTimeAsync(300));
    return result.current.queries;
  };
  expect(await type('meja')).toEqual(['meja kayu']);
  expect(await type('mejw')).toEqual(['mejw kayu']);
  mockSearch.mockResolvedValue({ hits: [] });
  expect(await type('meja')).toEqual(['meja kayu']);
});
