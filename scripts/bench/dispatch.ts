import { legacy_createStore } from 'redux';
import { combined } from '@/store/records';

const ROUNDS = 200_000;

const store = legacy_createStore(combined);
const run = (rounds: number) => {
  for (let round = 0; round < rounds; round += 1) store.dispatch({ type: 'NOTHING_TO_DO' });
};

run(ROUNDS / 10);
const begin = performance.now();
run(ROUNDS);
console.log(((performance.now() - begin) * 1000) / ROUNDS);
