import { useReducer, useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/store/records';
import { actions, initialStates, type ProductPageRecord, reducer } from './productRecord';

/** What was answered for the variant before says nothing of the one that is asked about now. */
const current = (record: ProductPageRecord): ProductPageRecord => ({
  ...record,
  stock: record.fetchingStock ? null : record.stock,
  maxStock: record.fetchingMaxStock ? null : record.maxStock,
});

/** The record of a product screen, with the requests that fill it for as long as it is open. */
export function useProductPage() {
  const [record, dispatch] = useReducer(reducer, initialStates);
  const store = useStore<RootState>();
  const [requests] = useState(() =>
    actions({
      dispatch,
      storeCode: () => store.getState().storeNewRetail.data?.store_code ?? '',
    }),
  );
  return { record: current(record), actions: requests };
}
