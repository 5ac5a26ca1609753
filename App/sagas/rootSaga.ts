import { all, call } from 'redux-saga/effects';
import { apiClient } from './ApiClient';
import { cartWatchers } from './cart';
import { categoryWatchers } from './category';
import { storeNewRetailWatchers } from './storeNewRetail';
import type { SagaContext } from './workers';

const watchers = [...cartWatchers, ...categoryWatchers, ...storeNewRetailWatchers];

export function* rootSaga(getState: SagaContext['getState'], api = apiClient) {
  yield all(watchers.map((watch) => call(watch, { api, getState })));
}
