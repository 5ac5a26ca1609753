import type { Answers } from './answer';
import { cartAnswers } from './areas/cart';
import { categoryAnswers } from './areas/category';
import { storeAnswers } from './areas/store';

/** What the back end answers to each request of the app, gathered from the areas. */
export const answers: Answers = { ...cartAnswers, ...categoryAnswers, ...storeAnswers };
