import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { eventCollector } from '@/platform/eventCollector';
import { products as goods, toListItem } from '../../../../backend/catalogue';
import { createTestStore } from '../../../../scripts/test/appStore';
import ProductRecommendation from './ProductRecommendation';

const { store } = createTestStore();

test('a block that mounts again is reported only once', () => {
  const products = goods.slice(0, 2).map(toListItem);
  const views = () => eventCollector.events().filter(({ service }) => service === 'recommendation');
  for (const _ of ['first', 'on the way back'])
    render(<ProductRecommendation from="pcp" productRecommendation={products} />, {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    }).unmount();
  expect(views()).toHaveLength(1);
});
