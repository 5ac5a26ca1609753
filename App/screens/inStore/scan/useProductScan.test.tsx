import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { NavigateTo } from '@/navigation/NavigationService';
import { createTestStore } from '../../../../scripts/test/appStore';
import { useProductScan } from './useProductScan';

jest.mock('@/navigation/NavigationService', () => ({ NavigateTo: jest.fn() }));

const { store } = createTestStore();

test('a scanned product opens only while the scanner is in front', async () => {
  let isInFront = false;
  const { result } = renderHook(() => useProductScan(() => isInFront), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const scan = async () => {
    act(() => result.current.validateBarcode('10000101'));
    expect(result.current.isLookingUp).toBe(true);
    await waitFor(() => expect(result.current.isLookingUp).toBe(false));
  };
  await scan();
  expect(NavigateTo).not.toHaveBeenCalled();
  isInFront = true;
  await scan();
  expect(NavigateTo).toHaveBeenCalledTimes(1);
});
