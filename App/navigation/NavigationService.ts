import {
  CommonActions,
  createNavigationContainerRef,
  type InitialState,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { crashReports } from '@/platform/crashReports';
import { sessionRecorder } from '@/platform/sessionRecorder';
import type { Destination } from './destination';
import type { Destinations } from './params';
import { TABS } from './rootRouter';

export const navigationRef = createNavigationContainerRef<Destinations>();

/** True from the container's first ready until it unmounts. */
export const isReadyRef: { current: boolean | null } = { current: null };

const queuedActions: NavigationAction[] = [];
let lastState: NavigationState | undefined;

/** Dispatches a navigation action at once, or as soon as the container is ready. */
export function dispatch(action: NavigationAction) {
  if (isReadyRef.current && navigationRef.current) navigationRef.current.dispatch(action);
  else queuedActions.push(action);
}

type Route = keyof Destinations;

/** Opens a page, or returns to it: `rootRouter` decides by its name. */
export function Navigate<Name extends Route>(name: Name, params?: Destinations[Name]) {
  dispatch(CommonActions.navigate(name, params ?? {}));
}

/** `Navigate` for links and notifications: an open page forgets what it was opened with. */
export const NavigateTo = ({ route, params }: Destination) =>
  dispatch(CommonActions.navigate(route, params, { merge: false }));

/** Opens a route with a key, or returns to the page that is open with this key. */
export function Push<Name extends Route>(name: Name, params?: Destinations[Name], key?: string) {
  dispatch(CommonActions.navigate(name, { ...params, ...(key && { routeKey: key }) }));
}

/**
 * Returns to the newest open page of this name, even if others of its kind open above it, and shows
 * there what the parameters name.
 */
export function Reopen<Name extends Route>(name: Name, params?: Destinations[Name]) {
  dispatch(CommonActions.navigate(name, params ?? {}, { merge: false, pop: true }));
}

/** Whether this is the testers' page, which no content may open. */
const isInternal = (name: string) => name === ('DeveloperMenu' satisfies Route);

/** Whether the back end may open this route or tab. */
export const isOpenable = (name: string): name is Route =>
  !isInternal(name) &&
  [...TABS, ...(navigationRef.getRootState()?.routeNames ?? [])].includes(name);

/** `Push` for a route or tab that the back end names; any other name opens nothing. */
export function PushNamed(name: string, params: object, key?: string) {
  if (isOpenable(name)) Push(name, params as Destinations[Route], key);
}

export function Replace<Name extends Route>(name: Name, params?: Destinations[Name]) {
  dispatch(StackActions.replace(name, { ...params }));
}

/** Returns to a page if it is open; otherwise replaces the page in front by it. */
export function ReturnTo<Name extends Route>(name: Name, params?: Destinations[Name]) {
  dispatch(StackActions.popTo(name, { ...params }));
}

/** Opens the sign-in above the page in front, to lead back there; from a tab, the profile tab. */
export const AskToSignIn = () =>
  Navigate('Profile', { from: navigationRef.getRootState()?.routes.at(-1)?.name });

/**
 * Replaces all open pages by these. It opens them one after the other: otherwise, a browser's back
 * button would know only the last one.
 */
export function OpenInTurn(routes: InitialState['routes'], count = Math.min(2, routes.length)) {
  if (count < routes.length) {
    const stop = navigationRef.addListener('state', () => {
      stop();
      setTimeout(() => OpenInTurn(routes, count + 1));
    });
  }
  const openState = { routes: routes.slice(0, count), index: count - 1 };
  navigationRef.reset({ ...navigationRef.getRootState(), ...openState } as NavigationState);
}

export function GoBack() {
  if (isReadyRef.current && navigationRef.current?.canGoBack()) navigationRef.current.goBack();
}

/** Makes the container write the address of the page in front into the address bar again. */
export function NoteAddress() {
  const state = navigationRef.getRootState();
  if (state) navigationRef.dispatch(CommonActions.reset(state));
}

/** Offered to code added by a build. */
export const GetState = () => lastState;

export const Navigator = () => navigationRef.current;

export function dispatchQueuedActions() {
  for (const action of queuedActions.splice(0)) dispatch(action);
}

const harmlessKeys = ['url_key', 'company_code', 'itm_source', 'itm_campaign', 'itm_term'];

/** The parameters for a crash report: only those that can't identify a person, without queries. */
function harmlessParams(params: unknown): string {
  const foundFields: Record<string, unknown> = {};
  const collect = (value: unknown, depth: number) => {
    if (!value || typeof value !== 'object' || depth > 3) return;
    for (const [key, field] of Object.entries(value)) {
      if (harmlessKeys.includes(key) && typeof field === 'string')
        foundFields[key] = field.replace(/[?#].*/s, '');
      else collect(field, depth + 1);
    }
  };
  collect(params, 0);
  return JSON.stringify(foundFields);
}

/** Is called with each new state of the container, and adds a breadcrumb to the crash reports. */
export function SetState(state?: NavigationState) {
  const top = state?.routes.at(-1);
  crashReports.addBreadcrumb({
    type: 'navigation',
    category: 'navigation',
    data: {
      to: top?.name ?? '',
      params: harmlessParams(top?.params),
      from: lastState?.routes.at(-1)?.name ?? '',
    },
  });
  // A screen that only gets new parameters is still the same.
  if (top && top.key !== lastState?.routes.at(-1)?.key) sessionRecorder.screen(top.name);
  lastState = state;
}
