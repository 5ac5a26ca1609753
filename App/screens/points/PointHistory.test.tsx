import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import PointHistory from './PointHistory';

const { backend, store, signIn } = createCustomerStore();

test('a long history of points shows each receipt once', async () => {
  await signIn('rina@example.test');
  render(
    <Provider store={store}>
      <PointHistory onRefresh={async () => null} />
    </Provider>,
  );
  const receipts = (await backend.data()).customers[1001]?.points.map((each) => each.receive_no);
  await waitFor(() =>
    expect(screen.getAllByText(/^(TRX|RDM)/).map((text) => text.props.children)).toEqual(receipts),
  );
});
