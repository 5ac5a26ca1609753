import { legacy_createStore } from 'redux';
import { combined } from '@/store/records';

const ROUNDS = 20_000;

const store = legacy_createStore(combined);

const batches = Array.from({ length: 20 }, () => {
  const begin = performance.now();
  for (let round = 0; round < ROUNDS; round += 1) store.dispatch({ type: 'NOTHING_TO_DO' });
  return ((performance.now() - begin) * 1000) / ROUNDS;
});

console.log(Math.min(...batches));
