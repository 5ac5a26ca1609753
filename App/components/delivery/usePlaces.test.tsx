import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connect } from '../../../backend/connect';
import { usePlaces } from './usePlaces';

const backend = connect();

test('only the cities of the chosen province are offered, and none after a failure', async () => {
  await backend.rule({ path: '/api/domvela/misc/city/490', delayMs: 40 });
  await backend.rule({ path: '/api/domvela/misc/city/491', status: 500, times: 1 });
  const { result, rerender } = renderHook(
    ({ province }: { province?: string }) => usePlaces('city', province),
    { initialProps: {} },
  );
  const names = () => result.current.places.map(({ name }) => name);
  expect(result.current.isLoading).toBe(false);

  rerender({ province: '490' });
  rerender({ province: '494' });
  await waitFor(() => expect(names()).toEqual(['KOTA. DENPASAR']));
  await act(() => new Promise((resolve) => setTimeout(resolve, 60)));
  expect(names()).toEqual(['KOTA. DENPASAR']);

  rerender({ province: '491' });
  expect(result.current).toMatchObject({ places: [], isLoading: true });
  await waitFor(() => expect(result.current).toMatchObject({ places: [], hasFailed: true }));
  act(() => result.current.askAgain());
  await waitFor(() => expect(names()).toContain('KOTA. TANGERANG'));
});
