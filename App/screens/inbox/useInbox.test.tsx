import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { retryNow } from '@/http/nextTry';
import { invalidateTags } from '@/http/tags';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import { useInbox } from './useInbox';

const { backend, store, signIn } = createCustomerStore();
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

test('the inbox shows each message once, page by page', async () => {
  await signIn('rina@example.test');
  const { result } = renderHook(useInbox, { wrapper });
  for (const count of [1, 2, 3]) {
    await waitFor(() => expect(result.current.count).toBe(count));
    await act(async () => result.current.more());
  }
  expect(result.current.entries).toEqual((await backend.data()).customers[1001]?.inbox);
});

test('after a failed refetch, a retry loads the new messages, which show at once on the next visit', async () => {
  await signIn('rina@example.test');
  const { result, unmount } = renderHook(useInbox, { wrapper });
  await waitFor(() => expect(result.current.entries).not.toEqual([]));

  const news = [{ notiftype: 'promo', title: 'Baru', desc: '', param: '' }];
  await backend.patch({ customers: { 1001: { inbox: news } } });
  await backend.rule({ path: '/api/domvela/customer/inbox', times: 1, status: 500 });
  await act(async () => invalidateTags(['inbox']));
  await waitFor(async () => expect((await backend.requests()).at(-1)?.status).toBe(500));
  await act(async () => retryNow());
  await waitFor(() => expect(result.current.entries).toMatchObject([{ title: 'Baru' }]));

  unmount();
  const next = renderHook(useInbox, { wrapper });
  expect(next.result.current.entries).toMatchObject([{ title: 'Baru' }]);
  await waitFor(() => expect(next.result.current.count).toBe(1));
});
