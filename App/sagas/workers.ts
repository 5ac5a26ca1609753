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

/** What the callback of a request action expects. */
type Expected<Request> = Request extends { callback?: Callback<infer Answer> }
  ? Answer | null
  : unknown;

/** An action creator of the store; it knows its type and those of its record. */
interface Trigger<Request extends Action = Action> {
  (...values: never[]): Request;
  type: string;
  types: Record<string, string>;
  customerBound: boolean;
}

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
  /** For data that the shopper has to see: it is requested until this says that it is complete. */
  isWhole?: (answer: Answer) => boolean;
}

/** Gives a failed request this text, unless the back end has refused it with a success status. */
export const overrideFailureText = <Answer>(response: ApiResponse<Answer>, message: string) =>
  response.ok ? response : { ...response, data: { message } };

const list = <Entry>(entries: Entry | Entry[]): Entry[] =>
  Array.isArray(entries) ? entries : [entries];

/**
 * The answer to a request; whatever goes wrong, there is one. This adds no token: the client does,
 * where the request's definition has a `token`.
 */
async function baseFetchNoToken<Answer>(ask: () => Promise<ApiResponse<Answer>>) {
  try {
    return await ask();
  } catch (error) {
    console.error(error);
    return noAnswer;
  }
}

/** Dispatches the actions after an answer. Gives back why the request has failed, or null. */
function conclude<Request extends Action, Answer>(
  { success, failure, otherwise }: Omit<Steps<Request, Answer>, 'ask'>,
  { getState, dispatch }: SagaContext,
  request: Request,
  response: ApiResponse<Answer>,
  isWanted: (action: Action) => boolean = () => true,
): string | null {
  const put = (actions: Action | Action[]) => {
    for (const action of list(actions).filter(isWanted)) dispatch(action);
  };
  let reason = failureOf(response, otherwise);
  try {
    if (reason === null) put(success(response.data?.data as Answer, request, response, getState()));
  } catch (error) {
    console.error(error);
    reason = failureText(noAnswer, otherwise);
  }
  try {
    if (reason !== null) put(failure(reason, request, response));
  } catch (error) {
    console.error(error);
  }
  return reason;
}

/** Tells the sender of a request how it has ended. An error in the callback harms nothing else. */
function tell<Answer>(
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

/** Gives listeners to the store's actions, and functions that end listeners to anything else. */
export type Watcher = (context: SagaContext) => (Listener | (() => void))[];

/** Listens to actions, and may dispatch another one after them. */
export const listen =
  <On extends Trigger>(
    triggers: On | On[],
    next: (action: ReturnType<On>, state: RootState) => Action | null,
  ): Watcher =>
  ({ getState, dispatch }) => [
    {
      types: typesOf(list(triggers)),
      serve(action) {
        const answer = next(action as ReturnType<On>, getState());
        if (answer) dispatch(answer);
      },
    },
  ];

/** Dispatches an action whenever a tag may have changed at the back end. */
export const onTag =
  (tag: Tag, next: () => Action): Watcher =>
  ({ dispatch }) => [
    onInvalidated((tags) => {
      if (tags.includes(tag)) dispatch(next());
    }),
  ];

type Request = Action & { callback?: Callback };

/** For a request that no watcher serves: tells the developer, and ends the wait of its sender. */
const fallbackListener = {
  serve({ type, callback }: Request) {
    const fault = `${type} has no watcher in sagas/rootSaga.ts`;
    console.error(fault);
    callback?.(fault, null);
  },
};

/** One saga task serves all actions: each further one would slow the start and every action. */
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
 * Serves requests that read. Of several under way only the newest reaches the store, and none does
 * after the record was reset: by one of the `resetTriggers`, or by the end of its customer's
 * session. What the store holds is loaded again when it has changed at the back end, and when it
 * may have: after a while in another app, once the shopper is back on a screen that has requested
 * it.
 */
export const baseListen =
  <On extends Trigger, Answer extends Expected<ReturnType<On>>>(
    triggers: On | On[],
    { ask, isWhole, ...steps }: ReadSteps<ReturnType<On>, Answer, ClientFor<On>>,
    resetTriggers: Trigger[] = [],
  ): Watcher =>
  (context) => {
    const types = typesOf(list(triggers));
    const isBound = list(triggers).some(({ customerBound }) => customerBound);
    const refetcher = createRefetcher<Answer>();
    let unfollow: (() => void) | undefined;

    async function load(request: ReturnType<On> & { callback?: Callback<Answer> }) {
      unfollow ??= refetcher.follow(focusOfRequesters(types));
      const isSameSession = customerSession.createCheck();
      // A refetch in the background has no sender to be told.
      const silentRequest = { ...request, callback: undefined };
      let reason: string | null | undefined;
      const response = await refetcher.ask({
        ask: () => baseFetchNoToken(() => ask(context.api, request, context.getState())),
        show(answer, isAwaited) {
          if (isAwaited) reason = conclude(steps, context, request, answer);
          else if (succeeded(answer)) conclude(steps, context, silentRequest, answer);
        },
        isThere: isWhole && ((answer) => succeeded(answer) && isWhole(answer.data?.data as Answer)),
      });
      if (isBound && !isSameSession()) return;
      tell(request, reason === undefined ? failureOf(response, steps.otherwise) : reason, response);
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
  /** Frees the record for newer requests when this one waits long for its answer. */
  whenLate?: () => Action;
  whenSignedOut?: undefined;
}

/** A change that needs a sign-in, though its record isn't `customerBound`. */
interface OwnSteps<Request extends Action, Answer>
  extends Omit<ChangeSteps<Request, Answer, ApiClient>, 'whenSignedOut'> {
  /** Frees the record when the answer comes after the customer has signed out. */
  whenSignedOut: () => Action;
}

/**
 * Serves requests that change something. Each begins at once; the names that it gives to `sendOnce`
 * and the like say which others it waits for. After a sign-out nothing is sent in the next
 * customer's name, and no answer reaches the records of the last one.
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
      const isAwaited = () => !(trigger.customerBound || whenSignedOut) || isSameSession();
      const isSameFlow = context.flow.createCheck();
      const lateTimer = whenLate && setTimeout(() => context.dispatch(whenLate()), LATE_MS);
      const state = context.getState();
      const client = context.createSessionBoundClient();
      const response = await baseFetchNoToken(() => ask(client, request, state));
      clearTimeout(lateTimer);
      if (isAwaited()) {
        const isWanted = ({ type }: Action) => isSameFlow() || !(type in trigger.types);
        const reason = conclude(steps, context, request, response, isWanted);
        if (isAwaited()) tell(request, reason, response);
      } else if (whenSignedOut) context.dispatch(whenSignedOut());
    }
    return [{ types: [trigger.type], serve: (action) => serve(action as ReturnType<On>) }];
  };

/**
 * For a record that holds one flow: after an action in `endTriggers`, earlier requests leave it
 * alone.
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
