import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { createTestStore } from '../../../../scripts/test/appStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import EReceiptPage from './EReceiptPage';

const { backend, store } = createTestStore();

test('a long sentence below a receipt does not shrink its other lines', async () => {
  const data = ['TOTAL'.padEnd(32), 'Barang tidak dapat ditukar. '.repeat(6)].map((CONTENT) => ({
    CONTENT,
  }));
  await backend.rule({
    path: '/api/domvela/user/domvela/digital-receipt',
    body: { error: null, data },
  });
  renderScreen(store, EReceiptPage, { receiptNo: 'R1' });
  const total = await screen.findByText(/^TOTAL/);
  expect(StyleSheet.flatten(total.props.style)).toMatchObject({ fontSize: 14 });
});
