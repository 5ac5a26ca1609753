import { renderHook } from '@testing-library/react-native';
import { useRecommendationsInView } from './useRecommendationsInView';

test('recommendations that appear in view, after each store visit, are loaded', () => {
  const { result, rerender } = renderHook(() => useRecommendationsInView(false));
  result.current.listProps.onViewableItemsChanged({ viewableItems: [{ item: 'end' }] });
  for (const fetchRecommendations of [jest.fn(), jest.fn()]) {
    result.current.recommendations.current = { recommendations: [], fetchRecommendations };
    rerender({});
    rerender({});
    expect(fetchRecommendations).toHaveBeenCalledTimes(1);
    result.current.recommendations.current = null;
    rerender({});
  }
});
