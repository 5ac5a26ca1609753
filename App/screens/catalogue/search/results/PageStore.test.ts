import { firstState, reducePage } from './PageStore';

const stateAfter = (...actions: Parameters<typeof reducePage>[1][]) =>
  actions.reduce(reducePage, firstState);

test('an action changes only the slice that it names', () => {
  const state = stateAfter({ name: 'products', type: 'success', data: { products: ['sofa'] } });
  expect(state.products).toMatchObject({ data: ['sofa'], total: 0, fetching: false });
  expect(state).toEqual({ ...firstState, products: state.products });
  expect(stateAfter({ name: 'products', type: 'toString' })).toEqual(firstState);
});

test('further products follow the first; a reset brings the first query back', () => {
  const { products, productsHandler } = stateAfter(
    { name: 'products', type: 'success', data: { products: ['sofa'], total: 2 } },
    { name: 'products', type: 'addMoreProducts', more: ['kursi'] },
    { name: 'productsHandler', type: 'success', data: { size: 48, sortType: 'lowestPrice' } },
    { name: 'productsHandler', type: 'reset' },
  );
  expect(products.data).toEqual(['sofa', 'kursi']);
  expect(productsHandler).toEqual(firstState.productsHandler);
});
