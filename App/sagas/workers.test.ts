import { applyMiddleware, legacy_createStore, type UnknownAction } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { createSession, customerSession } from '@/http/customerSession';
import { refusalWith, successWith } from '@/http/outcome';
import { type Callback, noFields, storeRecord } from '@/store/storeRecord';
import type { ApiResponse } from '@/types/api';
import type { ApiClient } from './ApiClient';
import { baseListen, serveAll, serveChange, type Watcher } from './workers';

const initialState = { log: [] as string[] };

const { creators: actions, reducer } = storeRecord(
  initialState,
  (define) => {
    const appendText = ({ log }: typeof initialState, { text }: { text: string }) => {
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
      reset: define(noFields),
      success: define((text: string) => ({ text }), appendText),
      failure: define((text: string) => ({ text: `failed: ${text}` }), appendText),
    };
  },
  { customerBound: true },
);

type Request = ReturnType<typeof actions.readRequest | typeof actions.changeRequest>;

const exchange = {
  ask: (_api: ApiClient, { answer }: Request) => answer(),
  success: actions.success,
  failure: actions.failure,
  defaultFailureText: 'sorry',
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

const answerAfter = (ms: number, text: string) => () =>
  new Promise<ApiResponse<string>>((resolve) => setTimeout(() => resolve(successWith(text)), ms));

test('of several reads only the newest reaches the store, and every callback is told', async () => {
  const { dispatch, log } = run(reads);
  const outcomes: unknown[] = [];
  dispatch(
    actions.readRequest(answerAfter(30, 'old'), (...outcome) => outcomes.push(outcome)),
    actions.readRequest(answerAfter(10, 'new'), (...outcome) => outcomes.push(outcome)),
  );
  expect(await log()).toEqual(['new']);
  expect(outcomes).toEqual([
    [null, 'new'],
    [null, 'old'],
  ]);
});

test('a read that answers after its record was reset is dropped, the next one is not', async () => {
  const { dispatch, log } = run(reads);
  dispatch(actions.readRequest(answerAfter(10, 'late')), actions.reset());
  dispatch(actions.readRequest(answerAfter(10, 'next')));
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
    const outcomes: unknown[] = [];
    dispatch(
      request(answerAfter(10, 'late'), (failure) => outcomes.push(failure)),
      { type: 'AUTH_LOGOUT_SUCCESS' },
    );
    customerSession.end();
    expect(await log()).toEqual([]);
    expect(outcomes).toEqual([]);
    dispatch(request(answerAfter(10, 'next')));
    expect(await log()).toContain('next');
  },
);

test('a request that no watcher serves leaves no button busy', () => {
  const callback = jest.fn();
  run(reads).dispatch(actions.changeRequest(answerAfter(10, 'never'), callback));
  const fault = expect.stringContaining('rootSaga');
  expect(callback).toHaveBeenCalledWith(fault, null);
  expect(console.error).toHaveBeenCalledWith(fault);
});

const answers: [string, () => Promise<ApiResponse<string>>, string][] = [
  ['a refusal', async () => refusalWith('Stok habis'), 'Stok habis'],
  ['a request without an answer', async () => ({ ...refusalWith(''), data: null }), 'sorry'],
  ['a rejected promise', () => Promise.reject(new Error('secret detail')), 'sorry'],
  [
    'a call that throws',
    () => {
      throw new Error('secret detail');
    },
    'sorry',
  ],
  ['an answer that the record cannot take', async () => successWith('poison'), 'sorry'],
];

describe.each([
  ['reads', reads, actions.readRequest],
  ['changes', changes, actions.changeRequest],
])('%s', (_, watcher, request) => {
  test.each(answers)('%s ends in one failure, and the next request is served', async (...row) => {
    const [, answer, text] = row;
    const { dispatch, log } = run(watcher);
    const outcomes: unknown[] = [];
    dispatch(request(answer, (failure) => outcomes.push(failure)));
    expect(await log()).toEqual([`failed: ${text}`]);
    expect(outcomes).toEqual([text]);

    const brokenCallback = () => {
      throw new Error('The screen is gone');
    };
    dispatch(request(async () => successWith('fine'), brokenCallback));
    dispatch(request(async () => successWith('still fine')));
    expect((await log()).at(-1)).toBe('still fine');
  });
});
