import { applyMiddleware, legacy_createStore, type UnknownAction } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { createSession, customerSession } from '@/http/customerSession';
import { answered, refused } from '@/http/outcome';
import { type Callback, none, storeRecord } from '@/store/storeRecord';
import type { ApiResponse } from '@/types/api';
import type { ApiClient } from './ApiClient';
import { baseListen, serveAll, serveChange, type Watcher } from './workers';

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
      changeRequest: define((answer: () => Promise<ApiResponse<string>>, callback?: Callback) => ({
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

type Request = ReturnType<typeof actions.readRequest | typeof actions.changeRequest>;

const exchange = {
  ask: (_api: ApiClient, { answer }: Request) => answer(),
  success: actions.success,
  failure: actions.failure,
  otherwise: 'sorry',
};

const reads = baseListen(actions.readRequest, exchange, [actions.reset]);
const changes = serveChange(actions.changeRequest, exchange);

function run(...watchers: Watcher[]) {
  const sagas = createSagaMiddleware();
  const store = legacy_createStore(reducer, applyMiddleware(sagas));
  const api = {} as ApiClient;
  const { dispatch } = store;
  const context = {
    api,
    createSessionBoundClient: () => api,
    getState: store.getState as never,
    dispatch,
    flow: createSession(),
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

test.each([
  ['read', reads, actions.readRequest],
  ['change', changes, actions.changeRequest],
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
    customerSession.end();
    expect(await log()).toEqual([]);
    expect(told).toEqual([]);
    dispatch(request(after(10, 'next')));
    expect(await log()).toContain('next');
  },
);

test('a request that no watcher serves leaves no button busy', () => {
  const told = jest.fn();
  run(reads).dispatch(actions.changeRequest(after(10, 'never'), told));
  const fault = expect.stringContaining('rootSaga');
  expect(told).toHaveBeenCalledWith(fault, null);
  expect(console.error).toHaveBeenCalledWith(fault);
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
  ['changes', changes, actions.changeRequest],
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
