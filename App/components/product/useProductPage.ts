import { useReducer, useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/store/records';
import { actions, initialStates, reducer } from './productPage';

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
  return { record, actions: requests };
}
