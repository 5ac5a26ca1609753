import type { Action } from 'redux';
import { eventChannel, type Task } from 'redux-saga';
import { call, delay, fork, join, put, race, spawn, takeEvery } from 'redux-saga/effects';
import { createLastAnswer } from '@/http/lastAnswer';
import { nextTry } from '@/http/nextTry';
import { LATE_MS } from '@/http/openChanges';
import { failedForNow, failureOf, failureText, succeeded, unanswered } from '@/http/outcome';
import { onReturn, type Sight } from '@/http/sight';
import { onChange } from '@/http/subjects';
import type { RootState } from '@/store/records';
import { type Callback, SESSION_END } from '@/store/storeRecord';
import type { ApiResponse, Subject, SureResponse } from '@/types/api';
import type { ApiClient, GuestClient } from './ApiClient';

export interface SagaContext {
  api: ApiClient;
  /** The client for one change, all of which is sent in the name of who has begun it. */
  clientForOne: () => Promise<ApiClient>;
  getState: () => RootState;
}

/** What the callback of a request action expects. */
type Expected<Request> = Request extends { callback?: Callback<infer Answer> }
  ? Answer | null
  : unknown;

/** An action creator of the store: it knows its own type, its record's, and whether that is a customer's. */
export interface Trigger<Request extends Action = Action> {
  (...values: never[]): Request;
  type: string;
  types: Record<string, string>;
  customerBound: boolean;
}

/**
 * Marks what no screen of the app dispatches. It is answered for other code that works with the
 * store's actions; what shoppers see is asked for elsewhere, mostly by `useRequest`.
 */
export const offered = <On extends Trigger | Trigger[]>(on: On) => on;

/**
 * A request that takes a sign-in needs a record that is `customerBound`: its answer may come when
 * somebody else is signed in.
 */
type ClientFor<On extends Trigger> = On['customerBound'] extends true ? ApiClient : GuestClient;

/** What one request action leads to: one call, then exactly one success or failure. */
export interface Steps<Request extends Action, Answer, Client = ApiClient> {
  ask: (api: Client, request: Request, state: RootState) => Promise<ApiResponse<Answer>>;
  success: (answer: Answer, request: Request, response: ApiResponse<Answer>) => Action | Action[];
  failure: (text: string, request: Request, response: ApiResponse<Answer>) => Action | Action[];
  /** The failure text when the back end gives none. */
  otherwise?: string;
}

interface ReadSteps<Request extends Action, Answer, Client> extends Steps<Request, Answer, Client> {
  /** For what the shopper has to see whatever happens: it is asked for until this says yes. */
  isWhole?: (answer: Answer) => boolean;
}

/** Gives a request that did not get through words of its own; a refusal keeps the back end's. */
export const orSay = <Answer>(response: ApiResponse<Answer>, message: string) =>
  response.ok ? response : { ...response, data: { message } };

const list = <Entry>(entries: Entry | Entry[]): Entry[] =>
  Array.isArray(entries) ? entries : [entries];

/**
 * Serves one request: asks, dispatches what the answer leads to, and tells the callback. What is no
 * longer awaited is not sent, and its answer reaches no record. Whatever goes wrong, work goes on.
 * It adds no token itself: the client does, for the requests that the table calls `signedIn`.
 */
function* baseFetchNoToken<Request extends Action, Answer>(
  { ask, success, failure, otherwise }: Steps<Request, Answer>,
  { api, getState }: SagaContext,
  request: Request & { callback?: Callback<Answer> },
  isAwaited: () => boolean,
): Generator<unknown, ApiResponse<Answer>> {
  let response: ApiResponse<Answer> = unanswered;
  let failed: string | null;
  try {
    if (isAwaited()) response = yield call(ask, api, request, getState());
    failed = failureOf(response, otherwise);
    if (failed === null && isAwaited())
      for (const action of list(success(response.data?.data as Answer, request, response)))
        yield put(action);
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
  return response;
}

/** Calls back only in the same session: what a callback begins is not for the next customer. */
function toldWhile<Request extends Action & { callback?: Callback<never> }>(
  request: Request,
  isSameSession: () => boolean,
): Request {
  const { callback } = request;
  if (!callback) return request;
  const tell: typeof callback = (...outcome) => isSameSession() && callback(...outcome);
  return { ...request, callback: tell };
}

const typesOf = (triggers: Trigger[]) => triggers.map(({ type }) => type);

type Work = Generator | undefined;

interface Listener {
  types: string[];
  serve: (action: Action) => Work;
}

/** Makes the listeners that a store begins with. */
export type Watcher = (context: SagaContext) => Listener[];

/** Hears of actions, and may answer one with work. */
export const listen = <On extends Trigger>(
  on: On | On[],
  serve: (action: ReturnType<On>) => Work,
): Listener => ({
  types: typesOf(list(on)),
  serve: (action) => serve(action as ReturnType<On>),
});

/** These subjects may have changed at the back end. */
interface Changed extends Action<typeof CHANGED> {
  subjects: Subject[];
}
const CHANGED = 'CHANGED';

/** The shopper has come back to a part of the app. */
interface Returned extends Action<typeof RETURNED> {
  sight: Sight;
}
const RETURNED = 'RETURNED';

/** Dispatches an action whenever a subject may have changed at the back end. */
export const onSubject =
  (subject: Subject, next: () => Action): Watcher =>
  () => [
    {
      types: [CHANGED],
      serve: function* tell(action) {
        if ((action as Changed).subjects.includes(subject)) yield put(next());
      },
    },
  ];

/** One task hears of all actions: each further one would cost time at the start and with every action. */
export function* serveAll(watchers: Watcher[], context: SagaContext) {
  const listeners = new Map<string, Listener[]>();
  for (const listener of watchers.flatMap((watch) => watch(context)))
    for (const type of listener.types)
      listeners.set(type, [...(listeners.get(type) ?? []), listener]);

  const isHeard = ({ type }: Action) => listeners.has(type);
  yield takeEvery(eventChannel<Subject[]>(onChange), function* tell(subjects) {
    yield put<Changed>({ type: CHANGED, subjects });
  });
  function* work(action: Action) {
    for (const { serve } of listeners.get(action.type) ?? []) {
      const answer = serve(action);
      if (answer) yield fork(() => answer);
    }
  }
  yield takeEvery(isHeard, work);
  // No reducer hears of it: going from screen to screen costs the store nothing.
  yield takeEvery(eventChannel<Sight>(onReturn), (sight) => {
    const returned: Returned = { type: RETURNED, sight };
    return work(returned);
  });
}

/**
 * Serves requests that read. Of several under way only the newest reaches the store, and none does
 * after the record was reset: by an action in `until`, or by the end of its customer's session.
 * What the store holds is loaded again when it has changed at the back end, and when it may have
 * while the shopper was away from a screen that has asked for it.
 */
export const baseListen =
  <On extends Trigger, Answer extends Expected<ReturnType<On>>>(
    on: On | On[],
    exchange: ReadSteps<ReturnType<On>, Answer, ClientFor<On>>,
    until: Trigger[] = [],
  ): Watcher =>
  (context) => {
    const types = typesOf(list(on));
    const isBound = list(on).some(({ customerBound }) => customerBound);
    const ends = [...typesOf(until), ...(isBound ? SESSION_END : [])];
    let newest = 0;
    /** The last request since the record began. */
    let last: ReturnType<On> | null = null;
    const shown = createLastAnswer();
    const steps: typeof exchange = {
      ...exchange,
      ask: (...question) => shown.to(exchange.ask(...question)),
    };
    const quiet = { ...steps, failure: () => [] };
    let isWaiting = false;
    let session = 0;

    function* load(request: ReturnType<On>, by: Steps<ReturnType<On>, Answer> = steps) {
      newest += 1;
      const [turn, own] = [newest, session];
      isWaiting = true;
      const response = yield* baseFetchNoToken(
        by,
        context,
        toldWhile(request, () => own === session),
        () => turn === newest,
      );
      if (turn === newest) isWaiting = false;
      const answer = response.data?.data;
      const isPart = succeeded(response) && exchange.isWhole?.(answer as Answer) === false;
      return turn === newest && (isPart || failedForNow(response));
    }
    function* untilThere(request: ReturnType<On>, wasMissed: boolean, sight?: Sight) {
      let isMissed = wasMissed;
      for (let failures = 1; isMissed; failures += 1) {
        const turn = newest;
        yield call(nextTry, failures, sight);
        isMissed = turn === newest && (yield* load(request, quiet));
      }
    }
    function* begin(request: ReturnType<On>) {
      const isMissed = yield* load(request);
      if (exchange.isWhole) yield* untilThere({ ...request, callback: undefined }, isMissed);
    }
    /** What is shown stays until the new answer is there. */
    function* loadAgain(
      { callback: _, ...rest }: ReturnType<On> & { callback?: unknown },
      sight?: Sight,
    ) {
      const request = rest as ReturnType<On>;
      yield* untilThere(request, yield* load(request, isWaiting ? steps : quiet), sight);
    }
    const serve = (action: Action) => {
      last = types.includes(action.type) ? (action as ReturnType<On>) : null;
      if (last) return begin(last);
      newest += 1;
      if (isBound && SESSION_END.includes(action.type)) session += 1;
      return undefined;
    };
    const follow = ({ subjects }: Changed) =>
      last && shown.isShowing(subjects) ? loadAgain(last) : undefined;
    const renew = ({ sight }: Returned) =>
      last && types.some((type) => sight.asked.has(type)) && shown.isOutdated(sight)
        ? loadAgain(last, sight)
        : undefined;
    return [
      { types: [...new Set([...types, ...ends])], serve },
      { types: [CHANGED], serve: (action) => follow(action as Changed) },
      { types: [RETURNED], serve: (action) => renew(action as Returned) },
    ];
  };

/** What a write may still do once its answer is there. */
interface Turn {
  /** Its customer is still the same: it may be sent, and its sender is told. */
  isAwaited: () => boolean;
  /** No newer request has taken its place in the record. */
  isNewest: () => boolean;
}

interface Write {
  on: Trigger;
  /** It concerns only the customer who has begun it. */
  isOwn: boolean;
  isAtOnce?: boolean;
  whenLate?: () => Action;
  serve: (
    context: SagaContext,
    client: Promise<ApiClient>,
    request: Action,
    turn: Turn,
  ) => Generator;
}

interface WriteSteps<Request extends Action, Answer, Client>
  extends Omit<Steps<Request, Answer>, 'ask'> {
  ask: (
    api: Client,
    request: Request,
    state: RootState,
    isNewest: () => boolean,
  ) => Promise<SureResponse<Answer>>;
  /** Its requests keep an order of their own: it begins without waiting for those before it. */
  isAtOnce?: boolean;
  /** Frees the record for newer requests once this one waits long for its answer. */
  whenLate?: () => Action;
  whenSignedOut?: undefined;
}

/** A change that takes a sign-in, told to a record that outlasts the customer. */
interface OwnSteps<Request extends Action, Answer>
  extends Omit<WriteSteps<Request, Answer, ApiClient>, 'whenSignedOut'> {
  /** Frees the record in place of an answer that is not for the next customer. */
  whenSignedOut: () => Action;
}

export const write = <On extends Trigger, Answer extends Expected<ReturnType<On>>>(
  on: On,
  {
    ask,
    success,
    failure,
    isAtOnce,
    whenLate,
    whenSignedOut,
    ...rest
  }: WriteSteps<ReturnType<On>, Answer, ClientFor<On>> | OwnSteps<ReturnType<On>, Answer>,
): Write => ({
  on,
  isOwn: on.customerBound || Boolean(whenSignedOut),
  isAtOnce,
  whenLate,
  *serve(context, client, request, { isAwaited, isNewest }) {
    const allowed = (actions: Action | Action[]) =>
      list(actions).filter(({ type }) => isNewest() || !(type in on.types));
    yield* baseFetchNoToken(
      {
        ...rest,
        ask: async (_, own, state) => ask(await client, own, state, isNewest),
        success: (...values) => allowed(success(...values)),
        failure: (...values) => allowed(failure(...values)),
      },
      context,
      toldWhile(request as ReturnType<On>, isAwaited),
      isAwaited,
    );
    if (whenSignedOut && !isAwaited()) yield put(whenSignedOut());
  },
});

interface Begun {
  work: () => Generator;
  giveWay: () => Action | undefined;
}

/**
 * Serves requests that change something, in the order of dispatch; none is dropped. One that waits
 * long for its answer holds up no other, and then leaves its record to a newer request of its kind; so
 * does each one after an action in `until`. After their customer's session none is sent, in the name
 * of the next one, and no answer reaches a record.
 */
export const baseListenInOrder =
  (writes: Write[], until: Trigger[] = []): Watcher =>
  (context) => {
    let session = 0;
    let flow = 0;
    const newest = new Map<string, Action>();
    // Nobody waits for what another customer has begun.
    let waiting: Begun[] = [];

    function* serveNext({ work, giveWay }: Begun) {
      const task: Task = yield fork(work);
      const { isLate } = yield race({ isDone: join(task), isLate: delay(LATE_MS) });
      const action = isLate && giveWay();
      if (action) yield put(action);
    }
    function* workOff(queue: Begun[]) {
      for (let next = queue[0]; next; next = queue[0]) {
        yield* serveNext(next);
        queue.shift();
      }
    }

    const ends: Listener[] = [
      {
        types: SESSION_END,
        serve: () => {
          session += 1;
          waiting = [];
        },
      },
      {
        types: typesOf(until),
        serve: () => {
          flow += 1;
        },
      },
    ];
    const begin = ({ on, isOwn, isAtOnce, serve, whenLate }: Write): Listener => ({
      types: [on.type],
      serve: (action) => {
        const own = { session, flow, isLate: false };
        newest.set(on.type, action);
        const turn: Turn = {
          isAwaited: () => !isOwn || own.session === session,
          isNewest: () => own.flow === flow && (!own.isLate || newest.get(on.type) === action),
        };
        // In the name of who is signed in now, however long it has to wait.
        const client = context.clientForOne();
        const begun: Begun = {
          work: () => serve(context, client, action, turn),
          giveWay: () => {
            own.isLate = true;
            return whenLate?.();
          },
        };
        if (isAtOnce) return serveNext(begun);
        waiting.push(begun);
        return waiting.length > 1 ? undefined : workOff(waiting);
      },
    });
    return [...ends, ...writes.map(begin)];
  };
