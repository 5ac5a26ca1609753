import type { Action, Dispatch } from 'redux';
import { takeEvery } from 'redux-saga/effects';
import { createSession, customerSession, type Session } from '@/http/customerSession';
import { LATE_MS } from '@/http/lostAnswers';
import { failureOf, failureText, noAnswer, succeeded } from '@/http/outcome';
import { createRefetcher } from '@/http/refetcher';
import { focusOfRequesters } from '@/http/screenFocus';
import { onInvalidated } from '@/http/tags';
import type { RootState } from '@/store/records';
import { type Callback, SESSION_END } from '@/store/storeRecord';
import type { ApiResponse, SureResponse, Tag } from '@/types/api';
import type { ApiClient, GuestClient } from './ApiClient';

export interface SagaContext {
  api: ApiClient;
  /** The client for one change: it sends nothing more once its customer has signed out. */
  createSessionBoundClient: () => ApiClient;
  /** Ends when the record begins another flow, such as that of another one-time code. */
  flow: Session;
  getState: () => RootState;
  dispatch: Dispatch;
}

/** The type of the answer that the callback of a request action expects. */
type Expected<Request> = Request extends { callback?: Callback<infer Answer> }
  ? Answer | null
  : unknown;

/** An action creator of the store, with its action's type and all types of its record. */
interface Trigger<Request extends Action = Action> {
  (...values: never[]): Request;
  type: string;
  types: Record<string, string>;
  customerBound: boolean;
}

/**
 * Only records that are `customerBound` may send requests that need a sign-in: when the answer
 * comes, somebody else may be signed in.
 */
type ClientFor<On extends Trigger> = On['customerBound'] extends true ? ApiClient : GuestClient;

/** What a request action starts: one request, then either `success` or `failure`. */
export interface Steps<Request extends Action, Answer, Client = ApiClient> {
  ask: (api: Client, request: Request, state: RootState) => Promise<ApiResponse<Answer>>;
  /** `state` is the state when the answer came: other changes may have ended meanwhile. */
  success: (
    answer: Answer,
    request: Request,
    response: ApiResponse<Answer>,
    state: RootState,
  ) => Action | Action[];
  failure: (text: string, request: Request, response: ApiResponse<Answer>) => Action | Action[];
  /** The failure text if the back end gives none. */
  defaultFailureText?: string;
}

interface ReadSteps<Request extends Action, Answer, Client> extends Steps<Request, Answer, Client> {
  /** Set for data that must be shown: the request is retried until this accepts the answer. */
  isWhole?: (answer: Answer) => boolean;
  /**
   * Retries the request until it is answered. Set it unless each page that shows the data also shows
   * its failure, with a button that loads it again.
   */
  isRetried?: true;
}

/** Replaces the text of a failure, unless the back end has refused with a success status. */
export const overrideFailureText = <Answer>(response: ApiResponse<Answer>, message: string) =>
  response.ok ? response : { ...response, data: { message } };

const toArray = <Entry>(entries: Entry | Entry[]): Entry[] =>
  Array.isArray(entries) ? entries : [entries];

/**
 * Sends a request; an error in `ask` becomes a response without an answer. This adds no token: the
 * client does, if the request's definition has a `token`.
 */
async function baseFetchNoToken<Answer>(ask: () => Promise<ApiResponse<Answer>>) {
  try {
    return await ask();
  } catch (error) {
    console.error(error);
    return noAnswer;
  }
}

/** Dispatches the actions that follow a response. Returns why the request failed, or null. */
function dispatchOutcome<Request extends Action, Answer>(
  { success, failure, defaultFailureText }: Omit<Steps<Request, Answer>, 'ask'>,
  { getState, dispatch }: SagaContext,
  request: Request,
  response: ApiResponse<Answer>,
  isWanted: (action: Action) => boolean = () => true,
): string | null {
  const put = (actions: Action | Action[]) => {
    for (const action of toArray(actions).filter(isWanted)) dispatch(action);
  };
  let reason = failureOf(response, defaultFailureText);
  try {
    if (reason === null) put(success(response.data?.data as Answer, request, response, getState()));
  } catch (error) {
    console.error(error);
    reason = failureText(noAnswer, defaultFailureText);
  }
  try {
    if (reason !== null) put(failure(reason, request, response));
  } catch (error) {
    console.error(error);
  }
  return reason;
}

/**
 * Calls the callback of a request with its outcome. An error in the callback harms nothing else.
 */
function runCallback<Answer>(
  { callback }: { callback?: Callback<Answer> },
  reason: string | null,
  { data }: ApiResponse<Answer>,
) {
  try {
    callback?.(reason, reason === null ? (data?.data ?? null) : null);
  } catch (error) {
    console.error(error);
  }
}

const typesOf = (triggers: Trigger[]) => triggers.map(({ type }) => type);

interface Listener {
  types: string[];
  serve: (action: Action) => void;
}

/** Returns listeners to the store's actions, and functions that remove its other listeners. */
export type Watcher = (context: SagaContext) => (Listener | (() => void))[];

/** Calls `next` after these actions, and dispatches the action that it may return. */
export const listen =
  <On extends Trigger>(
    triggers: On | On[],
    next: (action: ReturnType<On>, state: RootState) => Action | null,
  ): Watcher =>
  ({ getState, dispatch }) => [
    {
      types: typesOf(toArray(triggers)),
      serve(action) {
        const nextAction = next(action as ReturnType<On>, getState());
        if (nextAction) dispatch(nextAction);
      },
    },
  ];

/** Dispatches an action whenever the data with this tag may have changed at the back end. */
export const onTag =
  (tag: Tag, next: () => Action): Watcher =>
  ({ dispatch }) => [
    onInvalidated((tags) => {
      if (tags.includes(tag)) dispatch(next());
    }),
  ];

type Request = Action & { callback?: Callback };

/** For a request without a watcher: reports that to the developer and calls back the sender. */
const fallbackListener = {
  serve({ type, callback }: Request) {
    const fault = `${type} has no watcher in sagas/rootSaga.ts`;
    console.error(fault);
    callback?.(fault, null);
  },
};

/** Serves all actions in one saga task: each further task would slow the start and every action. */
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
        for (const { serve } of listeners.get(request.type) ?? [fallbackListener]) serve(request);
      },
    );
    yield new Promise(() => {});
  } finally {
    for (const end of ends) end();
  }
}

/**
 * Serves requests that only read. Of several that are open, only the newest one's answer reaches
 * the store, and none does once the record was reset: by one of the `resetTriggers`, or by the end
 * of its customer's session. The data is refetched when it has changed at the back end, and when
 * the shopper returns, after some time in another app, to a screen that has requested it.
 */
export const baseListen =
  <On extends Trigger, Answer extends Expected<ReturnType<On>>>(
    triggers: On | On[],
    { ask, isWhole, isRetried, ...steps }: ReadSteps<ReturnType<On>, Answer, ClientFor<On>>,
    resetTriggers: Trigger[] = [],
  ): Watcher =>
  (context) => {
    const types = typesOf(toArray(triggers));
    const isBound = toArray(triggers).some(({ customerBound }) => customerBound);
    const refetcher = createRefetcher<Answer>();
    let unfollow: (() => void) | undefined;

    async function load(request: ReturnType<On> & { callback?: Callback<Answer> }) {
      unfollow ??= refetcher.follow(focusOfRequesters(types));
      const isSameSession = customerSession.createCheck();
      // A refetch in the background doesn't call back again.
      const silentRequest = { ...request, callback: undefined };
      let reason: string | null | undefined;
      const response = await refetcher.ask({
        ask: () => baseFetchNoToken(() => ask(context.api, request, context.getState())),
        show(answer, isAwaited) {
          if (isAwaited) reason = dispatchOutcome(steps, context, request, answer);
          else if (succeeded(answer)) dispatchOutcome(steps, context, silentRequest, answer);
        },
        isThere: isWhole
          ? (answer) => succeeded(answer) && isWhole(answer.data?.data as Answer)
          : isRetried && (() => true),
      });
      if (isBound && !isSameSession()) return;
      runCallback(
        request,
        reason === undefined ? failureOf(response, steps.defaultFailureText) : reason,
        response,
      );
    }
    return [
      {
        types: typesOf(resetTriggers).filter((type) => !types.includes(type)),
        serve: refetcher.forget,
      },
      { types: isBound ? SESSION_END : [], serve: refetcher.forget },
      { types, serve: (action) => load(action as ReturnType<On>) },
      () => {
        refetcher.forget();
        unfollow?.();
      },
    ];
  };

interface ChangeSteps<Request extends Action, Answer, Client>
  extends Omit<Steps<Request, Answer>, 'ask'> {
  ask: (api: Client, request: Request, state: RootState) => Promise<SureResponse<Answer>>;
  /** Lets the shopper send the next request although the answer to this one is late. */
  whenLate?: () => Action;
  whenSignedOut?: undefined;
}

/** A change that needs a sign-in, though its record isn't `customerBound`. */
interface OwnSteps<Request extends Action, Answer>
  extends Omit<ChangeSteps<Request, Answer, ApiClient>, 'whenSignedOut'> {
  /** Ends the record's `fetching` if the answer comes after the customer has signed out. */
  whenSignedOut: () => Action;
}

/**
 * Serves requests that change something. Each starts at once, but waits for others with the same
 * names in `sendOnce` or `retryIdempotent`. After a sign-out, no request is sent in the name of the
 * next customer, and no answer reaches the next customer's records.
 */
export const serveChange =
  <On extends Trigger, Answer extends Expected<ReturnType<On>>>(
    trigger: On,
    {
      ask,
      whenLate,
      whenSignedOut,
      ...steps
    }: ChangeSteps<ReturnType<On>, Answer, ClientFor<On>> | OwnSteps<ReturnType<On>, Answer>,
  ): Watcher =>
  (context) => {
    async function serve(request: ReturnType<On> & { callback?: Callback<Answer> }) {
      const isSameSession = customerSession.createCheck();
      const isStillWanted = () => !(trigger.customerBound || whenSignedOut) || isSameSession();
      const isSameFlow = context.flow.createCheck();
      const lateTimer = whenLate && setTimeout(() => context.dispatch(whenLate()), LATE_MS);
      const state = context.getState();
      const client = context.createSessionBoundClient();
      const response = await baseFetchNoToken(() => ask(client, request, state));
      clearTimeout(lateTimer);
      if (isStillWanted()) {
        const isWanted = ({ type }: Action) => isSameFlow() || !(type in trigger.types);
        const reason = dispatchOutcome(steps, context, request, response, isWanted);
        if (isStillWanted()) runCallback(request, reason, response);
      } else if (whenSignedOut) context.dispatch(whenSignedOut());
    }
    return [{ types: [trigger.type], serve: (action) => serve(action as ReturnType<On>) }];
  };

/**
 * For a record with the state of one flow: after an action in `endTriggers`, the answers to earlier
 * requests no longer change it.
 */
export const inOneFlow =
  (watchers: Watcher[], endTriggers: Trigger[]): Watcher =>
  (context) => {
    const flow = createSession();
    return [
      { types: typesOf(endTriggers), serve: flow.end },
      ...watchers.flatMap((watch) => watch({ ...context, flow })),
    ];
  };
