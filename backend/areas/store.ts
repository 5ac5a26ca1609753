import { type Answers, Refusal } from '../answer';
import { stores } from '../catalogue';

export const storeAnswers: Answers = {
  getStoreNewRetail: ({ values: [code] }) => {
    const store = stores.find(({ store_code }) => store_code === code);
    if (!store) throw new Refusal('Toko tidak ditemukan');
    return store;
  },
};
