import type { Action } from 'redux';
import { buffers, type Saga } from 'redux-saga';
import { actionChannel, call, put, take, takeEvery } from 'redux-saga/effects';
import { CONNECTION_FAILURE, failureText, succeeded } from '@/library/http/outcome';
import type { RootState } from '@/store/records';
import { SESSION_END } from '@/store/slice';
import type { ApiResponse } from '@/types/api';
import type { ApiClient } from './ApiClient';

export interface SagaContext {
  api: ApiClient;
  getState: () => RootState;
}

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
  /** Tells the request's callback. It runs on every outcome; `failed` is the text of a failure. */
  done?: (request: Request, response: ApiResponse<Answer>, failed: string | null) => void;
}

/** An answer that needs no request. */
export const answered = <Answer>(data: Answer): ApiResponse<Answer> => ({
  ok: true,
  problem: null,
  data: { error: null, data },
  status: null,
  headers: {},
});

const unanswered: ApiResponse<never> = {
  ok: false,
  problem: null,
  data: null,
  status: null,
  headers: {},
};

/** A refusal that needs no request. */
export const refused = (message: string): ApiResponse<never> => ({
  ...unanswered,
  data: { message },
});

/** Gives a request that did not get through words of its own; a refusal keeps the back end's. */
export const orSay = <Answer>(response: ApiResponse<Answer>, message: string) =>
  response.ok ? response : { ...response, data: { message } };

interface Outcome {
  actions: Action[];
  tell: () => void;
  /** What follows when the store can't take the actions of a success. */
  instead?: () => Outcome;
}

const list = <Entry>(entries: Entry | Entry[]): Entry[] =>
  Array.isArray(entries) ? entries : [entries];

/** Makes the call and says what to dispatch. The client adds the token where a request needs it. */
export async function baseFetchNoToken<Request extends Action, Answer>(
  exchange: Exchange<Request, Answer>,
  { api, getState }: SagaContext,
  request: Request,
): Promise<Outcome> {
  const { ask, success, failure, otherwise = CONNECTION_FAILURE, done } = exchange;
  const failed = (response: ApiResponse<Answer>): Outcome => {
    const text = failureText(response, otherwise);
    return {
      actions: list(failure(text, request, response)),
      tell: () => done?.(request, response, text),
    };
  };
  try {
    const response = await ask(api, request, getState());
    if (!succeeded(response)) return failed(response);
    return {
      actions: list(success(response.data?.data as Answer, request)),
      tell: () => done?.(request, response, null),
      instead: () => failed(unanswered),
    };
  } catch {
    return failed(unanswered);
  }
}

/** Dispatches an outcome. Whatever goes wrong in a record or in a screen's callback, work goes on. */
function* deliver({ actions, tell, instead }: Outcome): Generator {
  try {
    for (const action of actions) yield put(action);
  } catch (error) {
    console.error(error);
    if (instead) return yield* deliver(instead());
  }
  try {
    tell();
  } catch (error) {
    console.error(error);
  }
}

const typesOf = (triggers: Trigger[]) => triggers.map(({ type }) => type);

export type Watcher = (context: SagaContext) => ReturnType<Saga>;

/**
 * Serves requests that read. Of several under way only the newest reaches the store, and none does
 * after the record was reset: by an action in `until`, or by the end of its customer's session.
 */
export const baseListen = <On extends Trigger, Answer>(
  on: On | On[],
  exchange: Exchange<ReturnType<On>, Answer>,
  until: Trigger[] = [],
): Watcher =>
  function* watch(context) {
    const triggers = list(on);
    const isBound = triggers.some(({ customerBound }) => customerBound);
    let newest = 0;
    yield takeEvery([...typesOf(until), ...(isBound ? SESSION_END : [])], () => {
      newest += 1;
    });
    yield takeEvery(typesOf(triggers), function* work(request: Action) {
      newest += 1;
      const turn = newest;
      const outcome: Outcome = yield call(
        baseFetchNoToken<ReturnType<On>, Answer>,
        exchange,
        context,
        request as ReturnType<On>,
      );
      yield* deliver(turn === newest ? outcome : { ...outcome, actions: [] });
    });
  };

interface Write {
  on: Trigger;
  /** A request whose customer has left fails without being sent. */
  run: (context: SagaContext, request: Action, hasLeft: boolean) => Promise<Outcome>;
}

export const write = <On extends Trigger, Answer>(
  on: On,
  exchange: Exchange<ReturnType<On>, Answer>,
): Write => ({
  on,
  run: (context, request, hasLeft) =>
    baseFetchNoToken(
      hasLeft ? { ...exchange, ask: async () => unanswered } : exchange,
      context,
      request as ReturnType<On>,
    ),
});

/**
 * Serves requests that change something: one after the other in the order of dispatch, none is
 * dropped. After their customer's session none is sent, in the name of the next one, and no answer
 * reaches a record. What `afterwards` gives is dispatched once no further change waits.
 */
export const baseListenInOrder = (writes: Write[], afterwards?: () => Action | null): Watcher =>
  function* watch(context) {
    let sessions = 0;
    yield takeEvery(SESSION_END, () => {
      sessions += 1;
    });
    const types = typesOf(writes.map(({ on }) => on));
    const sessionOf = new WeakMap<Action, number>();
    yield takeEvery(types, (request: Action) => {
      sessionOf.set(request, sessions);
    });
    const waiting = buffers.expanding<Action>(8);
    const channel: ReturnType<typeof actionChannel> = yield actionChannel(types, waiting);
    while (true) {
      const request: Action = yield take(channel as never);
      const served = writes.find(({ on }) => on.type === request.type);
      if (!served) continue;
      const hasLeft = () => served.on.customerBound && sessionOf.get(request) !== sessions;
      const outcome: Outcome = yield call(served.run, context, request, hasLeft());
      yield* deliver(hasLeft() ? { ...outcome, actions: [] } : outcome);
      const next = waiting.isEmpty() && afterwards?.();
      if (next) yield put(next);
    }
  };
