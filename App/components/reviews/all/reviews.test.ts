import { createPages, noPages, type Pages } from '@/http/pagination';
import type { ProductRatingSummary, ProductReview } from '@/types/review';
import { connect } from '../../../../backend/connect';
import { reviewSource } from './reviewSource';

const product = 'nayaka-alva-kabinet-tv.html';

test('each filter lists its own reviews to their end, even if those of another filter load late', async () => {
  const backend = connect();
  let shownPages: Pages<ProductReview, ProductRatingSummary> = noPages;
  const list = createPages(reviewSource(product, '1'), (pages) => {
    shownPages = pages;
  });
  await list.more();
  await backend.rule({ path: '/reviews/wapi-review/product/reviews', times: 1, delayMs: 50 });
  const lateLoad = list.more();
  await new Promise((resolve) => setTimeout(resolve, 10));

  const photos = list.restart(reviewSource(product, 'have_images'));
  expect(shownPages).toMatchObject({ entries: [], fetching: true });
  await Promise.all([photos, lateLoad]);
  while (!shownPages.isComplete) await list.more();
  expect(shownPages.entries.length).toBeGreaterThan(10);
  expect(shownPages.entries).toHaveLength(shownPages.answer?.total ?? 0);
  expect(shownPages.entries.every(({ review_images }) => review_images.length)).toBe(true);
  const requestCount = (await backend.requests()).length;
  await list.more();
  expect(await backend.requests()).toHaveLength(requestCount);
});
