import CreditCardActions from '@/store/creditCard';
import { createCustomerStore } from '../../scripts/test/customerStore';

const { backend, store, ask, signIn } = createCustomerStore();

const request = (card_number: string) =>
  CreditCardActions.midtransRedirectUrlRequest({
    card_number,
    card_exp_month: '12',
    card_exp_year: '2040',
    card_cvv: '123',
    cc_name: 'Rina Wulandari',
    customer_id: 1001,
    masked_card: `${card_number.slice(0, 8)}-${card_number.slice(-4)}`,
  });

test('the bank verifies the card that was typed last, though an earlier answer is late', async () => {
  await signIn('rina@example.test');
  await backend.rule({ path: '/api/domvela/customer/card/verify', times: 1, delayMs: 100 });
  store.dispatch(request('4811111111111114'));
  store.dispatch(CreditCardActions.creditCardReset());
  const verification = await ask(
    request('5211111111111117'),
    ({ creditCard }) => creditCard.midtrans,
  );
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(store.getState().creditCard).toMatchObject({ midtrans: verification, fetching: false });
});
