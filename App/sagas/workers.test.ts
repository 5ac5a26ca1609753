import { applyMiddleware, legacy_createStore, type UnknownAction } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { answered, refused } from '@/http/outcome';
import { customerVisit } from '@/http/visit';
import { type Callback, none, storeRecord } from '@/store/storeRecord';
import type { ApiResponse } from '@/types/api';
import type { ApiClient } from './ApiClient';
import { baseListen, baseListenInOrder, serveAll, type Watcher, write } from './workers';

const initial = { log: [] as string[] };

const { creators: actions, reducer } = storeRecord(
  initial,
  (define) => {
    const logged = ({ log }: typeof initial, { text }: { text: string }) => {
      if (text === 'poison') throw new Error('The record cannot take this answer');
      return { log: [...log, text] };
    };
    return {
      readRequest: define((answer: () => Promise<ApiResponse<string>>, callback?: Callback) => ({
        answer,
        callback,
      })),
      writeRequest: define((answer: () => Promise<ApiResponse<string>>, callback?: Callback) => ({
        answer,
        callback,
      })),
      reset: define(none),
      success: define((text: string) => ({ text }), logged),
      failure: define((text: string) => ({ text: `failed: ${text}` }), logged),
    };
  },
  { customerBound: true },
);

type Request = ReturnType<typeof actions.readRequest | typeof actions.writeRequest>;

const exchange = {
  ask: (_api: ApiClient, { answer }: Request) => answer(),
  success: actions.success,
  failure: actions.failure,
  otherwise: 'sorry',
};

const reads = baseListen(actions.readRequest, exchange, [actions.reset]);
const writes = baseListenInOrder([write(actions.writeRequest, exchange)]);

function run(...watchers: Watcher[]) {
  const sagas = createSagaMiddleware();
  const store = legacy_createStore(reducer, applyMiddleware(sagas));
  const api = {} as ApiClient;
  const { dispatch } = store;
  const context = {
    api,
    clientForOne: async () => api,
    getState: store.getState as never,
    dispatch,
  };
  sagas.run(serveAll, watchers, context);
  return {
    dispatch: (...all: UnknownAction[]) => all.forEach(store.dispatch),
    log: async () => {
      await jest.advanceTimersByTimeAsync(60);
      return store.getState().log;
    },
  };
}

beforeAll(() => void jest.useFakeTimers());
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const after = (ms: number, text: string) => () =>
  new Promise<ApiResponse<string>>((resolve) => setTimeout(() => resolve(answered(text)), ms));

test('of several reads only the newest reaches the store, and every callback is told', async () => {
  const { dispatch, log } = run(reads);
  const told: unknown[] = [];
  dispatch(
    actions.readRequest(after(30, 'old'), (...outcome) => told.push(outcome)),
    actions.readRequest(after(10, 'new'), (...outcome) => told.push(outcome)),
  );
  expect(await log()).toEqual(['new']);
  expect(told).toEqual([
    [null, 'new'],
    [null, 'old'],
  ]);
});

test('a read that answers after its record was reset is dropped, the next one is not', async () => {
  const { dispatch, log } = run(reads);
  dispatch(actions.readRequest(after(10, 'late')), actions.reset());
  dispatch(actions.readRequest(after(10, 'next')));
  expect(await log()).toEqual(['next']);
});

test('writes go out one after the other', async () => {
  const { dispatch, log } = run(writes);
  const sent: string[] = [];
  const slow = (ms: number, text: string) => () => {
    sent.push(`${text} sent`);
    return after(ms, text)().finally(() => sent.push(`${text} answered`));
  };
  dispatch(actions.writeRequest(slow(20, 'one')), actions.writeRequest(slow(1, 'two')));
  expect(await log()).toEqual(['one', 'two']);
  expect(sent).toEqual(['one sent', 'one answered', 'two sent', 'two answered']);
});

test.each([
  ['read', reads, actions.readRequest],
  ['write', writes, actions.writeRequest],
])(
  'the answer to a %s of a customer who has signed out is neither told nor kept',
  async (...row) => {
    const [, watcher, request] = row;
    const { dispatch, log } = run(watcher);
    const told: unknown[] = [];
    dispatch(
      request(after(10, 'late'), (failed) => told.push(failed)),
      { type: 'AUTH_LOGOUT_SUCCESS' },
    );
    customerVisit.end();
    expect(await log()).toEqual([]);
    expect(told).toEqual([]);
    dispatch(request(after(10, 'next')));
    expect(await log()).toContain('next');
  },
);

test('what still waits when its customer signs out is not sent for the next one, who waits for nothing', async () => {
  const { dispatch, log } = run(writes);
  const wish = jest.fn(after(1, 'wish'));
  const told = jest.fn();
  dispatch(actions.writeRequest(after(5000, 'slow')), actions.writeRequest(wish, told));
  customerVisit.end();
  dispatch(actions.writeRequest(after(1, 'next')));
  expect(await log()).toEqual(['next']);
  expect(wish).not.toHaveBeenCalled();
  expect(told).not.toHaveBeenCalled();
});

const answers: [string, () => Promise<ApiResponse<string>>, string][] = [
  ['a refusal', async () => refused('Stok habis'), 'Stok habis'],
  ['a request without an answer', async () => ({ ...refused(''), data: null }), 'sorry'],
  ['a rejected promise', () => Promise.reject(new Error('secret detail')), 'sorry'],
  [
    'a call that throws',
    () => {
      throw new Error('secret detail');
    },
    'sorry',
  ],
  ['an answer that the record cannot take', async () => answered('poison'), 'sorry'],
];

describe.each([
  ['reads', reads, actions.readRequest],
  ['writes', writes, actions.writeRequest],
])('%s', (_, watcher, request) => {
  test.each(answers)('%s ends in one failure, and the next request is served', async (...row) => {
    const [, answer, text] = row;
    const { dispatch, log } = run(watcher);
    const told: unknown[] = [];
    dispatch(request(answer, (failed) => told.push(failed)));
    expect(await log()).toEqual([`failed: ${text}`]);
    expect(told).toEqual([text]);

    const broken = () => {
      throw new Error('The screen is gone');
    };
    dispatch(request(async () => answered('fine'), broken));
    dispatch(request(async () => answered('still fine')));
    expect((await log()).at(-1)).toBe('still fine');
  });
});
