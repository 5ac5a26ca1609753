import type { Action } from 'redux';
import { call, fork, put, spawn, takeEvery } from 'redux-saga/effects';
import { failureOf, failureText, unanswered } from '@/library/http/outcome';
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
  { ask, success, failure, otherwise }: Exchange<Request, Answer>,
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
    failed = failureText(response, otherwise);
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

type Work = Generator | undefined;

interface Listener {
  types: string[];
  serve: (action: Action) => Work;
}

/** What follows some actions; it begins with the store. */
export type Watcher = (context: SagaContext) => Listener[];

/** Hears of actions, and may answer one with work. */
export const listen = <On extends Trigger>(
  on: On | On[],
  serve: (action: ReturnType<On>) => Work,
): Listener => ({
  types: typesOf(list(on)),
  serve: (action) => serve(action as ReturnType<On>),
});

/** One task hears of all actions: each further one would cost time at the start and with every action. */
export function* serveAll(watchers: Watcher[], context: SagaContext) {
  const listeners = new Map<string, Listener[]>();
  for (const listener of watchers.flatMap((watch) => watch(context)))
    for (const type of listener.types)
      listeners.set(type, [...(listeners.get(type) ?? []), listener]);

  const isHeard = ({ type }: Action) => listeners.has(type);
  yield takeEvery(isHeard, function* work(action: Action) {
    for (const { serve } of listeners.get(action.type) ?? []) {
      const answer = serve(action);
      if (answer) yield fork(() => answer);
    }
  });
}

/**
 * Serves requests that read. Of several under way only the newest reaches the store, and none does
 * after the record was reset: by an action in `until`, or by the end of its customer's session.
 */
export const baseListen =
  <On extends Trigger, Answer extends Expected<ReturnType<On>>>(
    on: On | On[],
    exchange: Exchange<ReturnType<On>, Answer>,
    until: Trigger[] = [],
  ): Watcher =>
  (context) => {
    const types = typesOf(list(on));
    const isBound = list(on).some(({ customerBound }) => customerBound);
    const ends = [...typesOf(until), ...(isBound ? SESSION_END : [])];
    let newest = 0;
    const serve = (action: Action) => {
      newest += 1;
      const turn = newest;
      const isNewest = () => turn === newest;
      return types.includes(action.type)
        ? baseFetchNoToken(exchange, context, action as ReturnType<On>, isNewest)
        : undefined;
    };
    return [{ types: [...new Set([...types, ...ends])], serve }];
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
export const baseListenInOrder =
  (writes: Write[], afterwards?: () => Action | null): Watcher =>
  (context) => {
    let session = 0;
    const waiting: Generator[] = [];
    let isBusy = false;

    function* workOff() {
      isBusy = true;
      for (let work = waiting.shift(); work; work = waiting.shift()) {
        yield* work;
        const next = !waiting.length && afterwards?.();
        if (next) yield put(next);
      }
      isBusy = false;
    }

    const end: Listener = {
      types: SESSION_END,
      serve: () => {
        session += 1;
      },
    };
    const begin = ({ on, serve }: Write): Listener => ({
      types: [on.type],
      serve: (action) => {
        const own = session;
        waiting.push(serve(context, action, () => !on.customerBound || own === session));
        return isBusy ? undefined : workOff();
      },
    });
    return [end, ...writes.map(begin)];
  };
