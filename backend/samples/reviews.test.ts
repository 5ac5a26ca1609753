import { products } from '../catalogue';
import { createState } from '../state';
import { reviewsOfOthers } from './reviews';

test('each review has a number of its own, by which it is liked', () => {
  const now = new Date();
  const reviews = [
    ...Object.values(createState(now).reviews),
    ...products.flatMap(({ url_key }) => reviewsOfOthers(url_key, now)),
  ];
  const numbers = new Set(reviews.map(({ review_product_id }) => review_product_id));
  expect(numbers.size).toBe(reviews.length);
});
