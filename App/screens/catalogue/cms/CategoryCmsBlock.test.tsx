import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { retryNow } from '@/http/nextTry';
import { createTestStore } from '../../../../scripts/test/appStore';
import CategoryCmsBlock from './CategoryCmsBlock';

const { backend, store } = createTestStore();

test('the links to narrower categories appear by themselves after a failed request', async () => {
  await backend.rule({ path: '/api/domvela/misc/cms-block-detail', drop: true, times: 1 });
  render(
    <Provider store={store}>
      <CategoryCmsBlock urlKey="furniture.html" />
    </Provider>,
  );
  await waitFor(() => {
    retryNow();
    expect(screen.getByText('Ruang Makan')).toBeOnTheScreen();
  });
});
