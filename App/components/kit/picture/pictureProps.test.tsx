import { act, renderHook } from '@testing-library/react-native';
import { NO_PICTURE } from '@/library/pictures';
import MiscActions from '@/store/misc';
import { createTestStore } from '../../../../scripts/test/appStore';
import { useShownPicture } from './pictureProps';

const { backend, ask } = createTestStore();

test('a picture that was lost with the connection is asked for again when it is back', async () => {
  const { result } = renderHook(() => useShownPicture('sofa.webp'));
  const askAway = () =>
    act(() => ask(MiscActions.miscProvinceRequest(), ({ misc }) => !misc.fetching));
  act(() => result.current.onFailed());
  await askAway();
  expect(result.current.shown).toBe(NO_PICTURE);

  await backend.rule({ path: '/api', times: 1, drop: true });
  await askAway();
  expect(result.current.shown).toBe(NO_PICTURE);
  await askAway();
  expect(result.current.shown).toBe('sofa.webp');
});
