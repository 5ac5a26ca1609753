import type { Action } from 'redux';
import { buffers, channel, type Saga } from 'redux-saga';
import { call, put, spawn, take, takeEvery } from 'redux-saga/effects';
import { CONNECTION_FAILURE, failureOf, unanswered } from '@/library/http/outcome';
import type { RootState } from '@/store/records';
import { type Callback, SESSION_END } from '@/store/slice';
import type { ApiResponse } from '@/types/api';
import type { ApiClient } from './ApiClient';

export interface SagaContext {
  api: ApiClient;
  getState: () => RootState;
}

/** What the callback of a request action expects. */
type Expected<Request> = Request extends { callback?: Callback<infer Answer> }
  ? Answer | null
  : unknown;

/** An action creator of a slice: it knows its own type, and whether its record is a customer's. */
export interface Trigger<Request extends Action = Action> {
  (...values: never[]): Request;
  type: string;
  customerBound: boolean;
}

/** What one request action leads to: one call, then exactly one success or failure. */
export interface Exchange<Request extends Action, Answer> {
  ask: (api: ApiClient, request: Request, state: RootState) => Promise<ApiResponse<Answer>>;
  success: (answer: Answer, request: Request) => Action | Action[];
  failure: (text: string, request: Request, response: ApiResponse<Answer>) => Action | Action[];
  /** The failure text when the back end gives none. */
  otherwise?: string;
}

/** Gives a request that did not get through words of its own; a refusal keeps the back end's. */
export const orSay = <Answer>(response: ApiResponse<Answer>, message: string) =>
  response.ok ? response : { ...response, data: { message } };

const list = <Entry>(entries: Entry | Entry[]): Entry[] =>
  Array.isArray(entries) ? entries : [entries];

/**
 * Serves one request: asks, dispatches what the answer leads to, and tells the callback. What is no
 * longer awaited is not sent, and its answer reaches no record. Whatever goes wrong, work goes on.
 */
function* baseFetchNoToken<Request extends Action, Answer>(
  { ask, success, failure, otherwise = CONNECTION_FAILURE }: Exchange<Request, Answer>,
  { api, getState }: SagaContext,
  request: Request & { callback?: Callback<Answer> },
  isAwaited: () => boolean,
): Generator {
  let response: ApiResponse<Answer> = unanswered;
  let failed: string | null;
  try {
    if (isAwaited()) response = yield call(ask, api, request, getState());
    failed = failureOf(response, otherwise);
    if (failed === null && isAwaited())
      for (const action of list(success(response.data?.data as Answer, request))) yield put(action);
  } catch (error) {
    console.error(error);
    response = unanswered;
    failed = otherwise;
  }
  try {
    if (failed !== null && isAwaited())
      for (const action of list(failure(failed, request, response))) yield put(action);
  } catch (error) {
    console.error(error);
  }
  // In a task of its own, so that a screen's mistake ends nothing else.
  const data = failed === null ? (response.data?.data ?? null) : null;
  if (request.callback) yield spawn(request.callback, failed, data);
}

const typesOf = (triggers: Trigger[]) => triggers.map(({ type }) => type);

export type Watcher = (context: SagaContext) => ReturnType<Saga>;

/**
 * Serves requests that read. Of several under way only the newest reaches the store, and none does
 * after the record was reset: by an action in `until`, or by the end of its customer's session.
 */
export const baseListen = <On extends Trigger, Answer extends Expected<ReturnType<On>>>(
  on: On | On[],
  exchange: Exchange<ReturnType<On>, Answer>,
  until: Trigger[] = [],
): Watcher =>
  function* watch(context) {
    const types = typesOf(list(on));
    const isBound = list(on).some(({ customerBound }) => customerBound);
    let newest = 0;
    // One listener for both: each costs time at the start of the app and with every action.
    const ends = [...typesOf(until), ...(isBound ? SESSION_END : [])];
    yield takeEvery([...types, ...ends], (action: Action) => {
      newest += 1;
      const turn = newest;
      const isNewest = () => turn === newest;
      return types.includes(action.type)
        ? baseFetchNoToken(exchange, context, action as ReturnType<On>, isNewest)
        : undefined;
    });
  };

interface Write {
  on: Trigger;
  serve: (context: SagaContext, request: Action, isAwaited: () => boolean) => Generator;
}

export const write = <On extends Trigger, Answer extends Expected<ReturnType<On>>>(
  on: On,
  exchange: Exchange<ReturnType<On>, Answer>,
): Write => ({
  on,
  serve: (context, request, isAwaited) =>
    baseFetchNoToken(exchange, context, request as ReturnType<On>, isAwaited),
});

/**
 * Serves requests that change something: one after the other in the order of dispatch, none is
 * dropped. After their customer's session none is sent, in the name of the next one, and no answer
 * reaches a record. What `afterwards` gives is dispatched once no further change waits.
 */
export const baseListenInOrder = (writes: Write[], afterwards?: () => Action | null): Watcher =>
  function* watch(context) {
    let session = 0;
    const waiting = buffers.expanding<Generator>();
    const queue = channel(waiting);
    yield takeEvery([...typesOf(writes.map(({ on }) => on)), ...SESSION_END], (action: Action) => {
      if (SESSION_END.includes(action.type)) session += 1;
      const own = session;
      for (const { on, serve } of writes)
        if (on.type === action.type)
          queue.put(serve(context, action, () => !on.customerBound || own === session));
    });
    while (true) {
      const work: Generator = yield take(queue);
      yield* work;
      const next = waiting.isEmpty() && afterwards?.();
      if (next) yield put(next);
    }
  };
