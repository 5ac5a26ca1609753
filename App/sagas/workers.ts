import type { Action, Dispatch } from 'redux';
import { takeEvery } from 'redux-saga/effects';
import { LATE_MS } from '@/http/doubt';
import { failureOf, failureText, succeeded, unanswered } from '@/http/outcome';
import { createReading } from '@/http/reading';
import { sightOf } from '@/http/sight';
import { onChange } from '@/http/subjects';
import { createVisit, customerVisit, type Visit } from '@/http/visit';
import type { RootState } from '@/store/records';
import { type Callback, SESSION_END } from '@/store/storeRecord';
import type { ApiResponse, Subject, SureResponse } from '@/types/api';
import type { ApiClient, GuestClient } from './ApiClient';

export interface SagaContext {
  api: ApiClient;
  /** The client for one change, which ends with the customer who has begun it. */
  clientForOne: () => ApiClient;
  /** What a record is used for at the moment, where each use is a new one. */
  flow: Visit;
  getState: () => RootState;
  dispatch: Dispatch;
}

/** What the callback of a request action expects. */
type Expected<Request> = Request extends { callback?: Callback<infer Answer> }
  ? Answer | null
  : unknown;

/** An action creator of the store: it knows its own type, its record's, and whether that is a customer's. */
interface Trigger<Request extends Action = Action> {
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
  /** `state` is that of the moment when the answer came: other changes may have ended meanwhile. */
  success: (
    answer: Answer,
    request: Request,
    response: ApiResponse<Answer>,
    state: RootState,
  ) => Action | Action[];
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
 * The answer to a request; whatever goes wrong, there is one. It adds no token itself: the client does,
 * for the requests that the table calls `signedIn`.
 */
async function baseFetchNoToken<Answer>(ask: () => Promise<ApiResponse<Answer>>) {
  try {
    return await ask();
  } catch (error) {
    console.error(error);
    return unanswered;
  }
}

/** Dispatches what an answer leads to, if it `concerns` anybody. Gives back why the request has failed, or null. */
function conclude<Request extends Action, Answer>(
  { success, failure, otherwise }: Omit<Steps<Request, Answer>, 'ask'>,
  { getState, dispatch }: SagaContext,
  request: Request,
  response: ApiResponse<Answer>,
  concerns: (action: Action) => boolean = () => true,
): string | null {
  const put = (actions: Action | Action[]) => {
    for (const action of list(actions).filter(concerns)) dispatch(action);
  };
  let failed = failureOf(response, otherwise);
  try {
    if (failed === null) put(success(response.data?.data as Answer, request, response, getState()));
  } catch (error) {
    console.error(error);
    failed = failureText(unanswered, otherwise);
  }
  try {
    if (failed !== null) put(failure(failed, request, response));
  } catch (error) {
    console.error(error);
  }
  return failed;
}

/** Tells the sender of a request how it has ended. A screen's mistake ends nothing else. */
function tell<Answer>(
  { callback }: { callback?: Callback<Answer> },
  failed: string | null,
  { data }: ApiResponse<Answer>,
) {
  try {
    callback?.(failed, failed === null ? (data?.data ?? null) : null);
  } catch (error) {
    console.error(error);
  }
}

const typesOf = (triggers: Trigger[]) => triggers.map(({ type }) => type);

interface Listener {
  types: string[];
  serve: (action: Action) => void;
}

/** Makes the listeners that a store begins with; a function ends one that hears of something else. */
export type Watcher = (context: SagaContext) => (Listener | (() => void))[];

/** Hears of actions, and may answer one with another. */
export const listen =
  <On extends Trigger>(
    on: On | On[],
    next: (action: ReturnType<On>, state: RootState) => Action | null,
  ): Watcher =>
  ({ getState, dispatch }) => [
    {
      types: typesOf(list(on)),
      serve(action) {
        const answer = next(action as ReturnType<On>, getState());
        if (answer) dispatch(answer);
      },
    },
  ];

/** Dispatches an action whenever a subject may have changed at the back end. */
export const onSubject =
  (subject: Subject, next: () => Action): Watcher =>
  ({ dispatch }) => [
    onChange((subjects) => {
      if (subjects.includes(subject)) dispatch(next());
    }),
  ];

type Request = Action & { callback?: Callback };

/** Tells a developer, whose button would stay busy for good. */
const unserved = {
  serve({ type, callback }: Request) {
    const fault = `${type} has no watcher in sagas/rootSaga.ts`;
    console.error(fault);
    callback?.(fault, null);
  },
};

/** One task hears of all actions: each further one would cost time at the start and with every action. */
export function* serveAll(watchers: Watcher[], context: SagaContext) {
  const listeners = new Map<string, Listener[]>();
  const ends: (() => void)[] = [];
  for (const each of watchers.flatMap((watch) => watch(context)))
    if (typeof each === 'function') ends.push(each);
    else for (const type of each.types) listeners.set(type, [...(listeners.get(type) ?? []), each]);

  try {
    yield takeEvery(
      ({ type, callback }: Request) => listeners.has(type) || Boolean(callback),
      (request) => {
        for (const { serve } of listeners.get(request.type) ?? [unserved]) serve(request);
      },
    );
    yield new Promise(() => {});
  } finally {
    for (const end of ends) end();
  }
}

/**
 * Serves requests that read. Of several under way only the newest reaches the store, and none does
 * after the record was reset: by an action in `until`, or by the end of its customer's visit.
 * What the store holds is loaded again when it has changed at the back end, and when it may have
 * while the shopper was away from a screen that has asked for it.
 */
export const baseListen =
  <On extends Trigger, Answer extends Expected<ReturnType<On>>>(
    on: On | On[],
    { ask, isWhole, ...steps }: ReadSteps<ReturnType<On>, Answer, ClientFor<On>>,
    until: Trigger[] = [],
  ): Watcher =>
  (context) => {
    const types = typesOf(list(on));
    const isBound = list(on).some(({ customerBound }) => customerBound);
    const reading = createReading<Answer>();
    let leave: (() => void) | undefined;

    async function load(request: ReturnType<On> & { callback?: Callback<Answer> }) {
      leave ??= reading.follow(sightOf(types));
      const isSameVisit = customerVisit.begin();
      // Nobody has sent what only brings up to date.
      const unsent = { ...request, callback: undefined };
      let failed: string | null | undefined;
      const response = await reading.ask({
        ask: () => baseFetchNoToken(() => ask(context.api, request, context.getState())),
        show(answer, isAwaited) {
          if (isAwaited) failed = conclude(steps, context, request, answer);
          else if (succeeded(answer)) conclude(steps, context, unsent, answer);
        },
        isThere: isWhole && ((answer) => succeeded(answer) && isWhole(answer.data?.data as Answer)),
      });
      if (isBound && !isSameVisit()) return;
      tell(request, failed === undefined ? failureOf(response, steps.otherwise) : failed, response);
    }
    return [
      { types: typesOf(until).filter((type) => !types.includes(type)), serve: reading.forget },
      { types: isBound ? SESSION_END : [], serve: reading.forget },
      { types, serve: (action) => load(action as ReturnType<On>) },
      () => {
        reading.forget();
        leave?.();
      },
    ];
  };

interface ChangeSteps<Request extends Action, Answer, Client>
  extends Omit<Steps<Request, Answer>, 'ask'> {
  ask: (api: Client, request: Request, state: RootState) => Promise<SureResponse<Answer>>;
  /** Frees the record for newer requests when this one waits long for its answer. */
  whenLate?: () => Action;
  whenSignedOut?: undefined;
}

/** A change that takes a sign-in, told to a record that outlasts the customer. */
interface OwnSteps<Request extends Action, Answer>
  extends Omit<ChangeSteps<Request, Answer, ApiClient>, 'whenSignedOut'> {
  /** Frees the record in place of an answer that is not for the next customer. */
  whenSignedOut: () => Action;
}

/**
 * Serves requests that change something. Each begins at once; what it names in `http/` says which others it
 * follows. After its customer's visit none is sent, in the name of the next one, and no answer reaches a record.
 */
export const serveChange =
  <On extends Trigger, Answer extends Expected<ReturnType<On>>>(
    on: On,
    {
      ask,
      whenLate,
      whenSignedOut,
      ...steps
    }: ChangeSteps<ReturnType<On>, Answer, ClientFor<On>> | OwnSteps<ReturnType<On>, Answer>,
  ): Watcher =>
  (context) => {
    async function serve(request: ReturnType<On> & { callback?: Callback<Answer> }) {
      const isSameVisit = customerVisit.begin();
      const isAwaited = () => !(on.customerBound || whenSignedOut) || isSameVisit();
      const isSameFlow = context.flow.begin();
      const late = whenLate && setTimeout(() => context.dispatch(whenLate()), LATE_MS);
      const state = context.getState();
      const client = context.clientForOne();
      const response = await baseFetchNoToken(() => ask(client, request, state));
      clearTimeout(late);
      if (isAwaited()) {
        const concerns = ({ type }: Action) => isSameFlow() || !(type in on.types);
        const failed = conclude(steps, context, request, response, concerns);
        if (isAwaited()) tell(request, failed, response);
      } else if (whenSignedOut) context.dispatch(whenSignedOut());
    }
    return [{ types: [on.type], serve: (action) => serve(action as ReturnType<On>) }];
  };

/** The record of these requests holds one flow. After an action in `ends`, what they come to doesn't concern it. */
export const inOneFlow =
  (watchers: Watcher[], ends: Trigger[]): Watcher =>
  (context) => {
    const flow = createVisit();
    return [
      { types: typesOf(ends), serve: flow.end },
      ...watchers.flatMap((watch) => watch({ ...context, flow })),
    ];
  };
