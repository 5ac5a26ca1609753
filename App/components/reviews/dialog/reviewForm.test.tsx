import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
  waitFor,
  within,
} from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import ReviewHandlerActions from '@/store/reviewHandler';
import type { ReviewGroup, ReviewTask } from '@/types/review';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { withRating, withTagToggled } from './draft';
import ReviewForm from './ReviewForm';
import { useReviewForm } from './useReviewForm';

const { backend, store, signIn } = createCustomerStore();
const photo = { image: 'data:image/png;base64,iVBORw0KGgo=' };
const remark = { review_tag_id: 200, tag_description: 'Kualitas bagus' };

beforeEach(() => signIn('rina@example.test'));

async function purchases(reviewed: 0 | 1): Promise<ReviewGroup[]> {
  const response = await send(requests.getPurchasesToReview, reviewed, 10, 0);
  return response.data?.data?.reviews ?? [];
}

async function taskOf(reviewed: 0 | 1): Promise<ReviewTask> {
  const [group] = await purchases(reviewed);
  const [product] = group?.review_products ?? [];
  if (!group || !product) throw new Error('The sample customer has bought nothing.');
  return { product, reviewed, service: group.review_service, storeName: group.store_name };
}

const open = (task: ReviewTask, onSaved = jest.fn()) => ({
  onSaved,
  ...renderHook(() => useReviewForm(task, onSaved), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  }),
});

test('a refused review keeps its text and can be resent; the stars for the store can be changed later', async () => {
  const task = await taskOf(0);
  const { result, onSaved } = open(task);
  expect(result.current.obstacle).toBe('Pilih jumlah bintang untuk produk ini.');
  const draft = withTagToggled(withRating(result.current.draft, 4), remark);
  act(() => result.current.setDraft({ ...draft, description: 'Kokoh', service: 5 }));
  act(() => {
    store.dispatch(ReviewHandlerActions.reviewUploadImageRequest(photo));
  });
  expect(result.current.obstacle).toBe('Tunggu hingga foto selesai diunggah.');
  await waitFor(() => expect(result.current.obstacle).toBe(''));

  const message = 'Ulasan belum dapat disimpan';
  await backend.rule({
    path: '/reviews/wapi-review/product/review',
    method: 'POST',
    times: 1,
    body: { error: true, message },
  });
  act(() => result.current.send());
  await waitFor(() => expect(result.current.failure).toBe(message));
  expect(result.current).toMatchObject({ isSending: false, draft: { description: 'Kokoh' } });
  expect(onSaved).not.toHaveBeenCalled();

  act(() => result.current.send());
  await waitFor(() => expect(onSaved).toHaveBeenCalledTimes(1));
  const groups = await purchases(1);
  const group = groups.find(
    ({ review_service }) => review_service?.invoice_no === task.service?.invoice_no,
  );
  expect(group?.review_service?.rating).toBe(5);
  expect(group?.review_products.find(({ sku }) => sku === task.product.sku)).toMatchObject({
    rating: 4,
    description: 'Kokoh',
    review_tags: [remark],
    review_images: [{ image_url: expect.any(String) }],
  });

  const savedTask = await taskOf(1);
  expect(savedTask.service?.rating).toBe(5);
  const changed = open(savedTask);
  act(() => changed.result.current.setDraft({ ...changed.result.current.draft, service: 3 }));
  act(() => changed.result.current.send());
  await waitFor(() => expect(changed.onSaved).toHaveBeenCalledTimes(1));
  expect((await purchases(1))[0]?.review_service?.rating).toBe(3);
});

test('a photo that was still uploading is not added to another product’s review', async () => {
  const firstForm = open(await taskOf(0));
  await backend.rule({ path: '/reviews/wapi-review/photo', times: 1, delayMs: 100 });
  act(() => {
    store.dispatch(ReviewHandlerActions.reviewUploadImageRequest(photo));
  });
  firstForm.unmount();

  const task = await taskOf(1);
  const { result } = open(task);
  expect(result.current.photos).toMatchObject({ images: [], isUploading: true });
  await waitFor(() => expect(result.current.photos.isUploading).toBe(false));
  expect(result.current.photos.images).toEqual(
    task.product.review_images.map(({ image_url }) => image_url),
  );
});

test('a review waits for the removal of a photo; a second try that succeeds leaves no message', async () => {
  const { result } = open(await taskOf(1));
  await waitFor(() => expect(result.current.photos.images.length).toBeGreaterThan(0));
  const remove = () => act(() => void result.current.photos.remove(0));
  await backend.rule({ path: '/reviews/wapi-review/photo/delete', status: 500, times: 1 });
  remove();
  await waitFor(() => expect(result.current.photos.deletionFailure).toBeTruthy());
  remove();
  expect(result.current.obstacle).toBe('Tunggu hingga foto selesai dihapus.');
  await waitFor(() => expect(result.current.photos.images).toEqual([]));
  expect(result.current.obstacle).toBe('');
  expect(result.current.photos.deletionFailure).toBeNull();
});

test('new stars unlock the tags of a former review, and clear them when praise turns into complaints', async () => {
  const { draft } = open(await taskOf(1)).result.current;
  expect(draft).toMatchObject({ rating: 4, isFormer: true });
  expect(withRating(draft, 5)).toMatchObject({ isFormer: false, tags: draft.tags });
  expect(withRating(draft, 2)).toMatchObject({ isFormer: false, tags: [] });
  const { review_tag_id: _, ...remarkWithoutId } = remark;
  expect(withTagToggled({ ...draft, tags: [remarkWithoutId] }, remark).tags).toEqual([]);
});

test('a long review that was written elsewhere keeps its end when its beginning changes', async () => {
  const { product, ...task } = await taskOf(1);
  const description = 'Bagus. '.repeat(100).trim();
  const change = jest.fn();
  render(
    <Provider store={store}>
      <ReviewForm
        open
        task={{ ...task, product: { ...product, description } }}
        onClose={change}
        onClosed={change}
        onSaved={change}
      />
    </Provider>,
  );
  // A slow phone reports what was typed together with the next tap.
  act(() => {
    fireEvent.changeText(screen.getByLabelText('Ulasan Anda'), description.slice(1));
    fireEvent.press(
      within(screen.getByLabelText('Nilai pelayanan toko')).getByLabelText('5 bintang'),
    );
  });
  expect(screen.getByLabelText('Ulasan Anda')).toHaveProp('value', description.slice(1));
});
