import { screen } from '@testing-library/react-native';
import { createTestStore } from '../../../scripts/test/appStore';
import { renderScreen } from '../../../scripts/test/renderScreen';
import PromoPage from './PromoPage';

const { backend, store } = createTestStore();

test('a promotion whose time has passed says so, though it still has its parts', async () => {
  const template = [{ template_components: [{ component: 'image', current_schedule: null }] }];
  await backend.rule({ path: '/api/domvela/zimo/campaign', body: { data: { template } } });
  renderScreen(store, PromoPage, { path: 'gajian-maret' });
  await screen.findByText('Promo Tidak Ditemukan');
});
