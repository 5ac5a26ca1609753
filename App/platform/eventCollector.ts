import { exchange } from '@/basics/exchange';
import { growingPause } from '@/basics/growingPause';
import { inOrder } from '@/basics/lists';
import { createQueue } from '@/basics/queue';
import AppConfig from '@/config/AppConfig';
import {
  anything,
  byKey,
  list,
  maybe,
  needed,
  type Read,
  record,
  text,
  word,
} from '@/types/readers';
import { appState } from './appState';
import { installId, randomText } from './installId';
import { keptValue } from './keep';

const keys = {
  analytics: AppConfig.mixpanelProd ? AppConfig.mixpanelApiKeyProd : AppConfig.mixpanelApiKeyDev,
  measurement: AppConfig.measurementKey,
  attribution: AppConfig.appsFlyerKey,
  engagement: AppConfig.engagementKey,
  recommendation: AppConfig.recommendationKey,
  recording: AppConfig.smartlookApiKey,
  crash: AppConfig.feedbackBearer,
};

export type EventService = keyof typeof keys;

const AppEvent = record({
  /** What is sent again after a lost answer counts once. Older versions have kept events without it. */
  id: maybe(text),
  service: needed(word<EventService>()),
  name: text,
  data: byKey(anything),
  at: text,
});
export type AppEvent = Read<typeof AppEvent>;

const KEPT = 500;
const PAUSE = 5000;

let waiting: AppEvent[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let sending: Promise<void> | undefined;
let failures = 0;

const services = Object.keys(keys) as EventService[];
const isSent = ({ service }: Pick<AppEvent, 'service'>) =>
  Boolean(AppConfig.eventCollector && keys[service as EventService]);

const without = (events: AppEvent[]) => waiting.filter((event) => !events.includes(event));

/** What waits while the shopper is away, where the app may be ended. */
const away = keptValue('@events', () => list(AppEvent));
const inTurn = createQueue();
let isAnyAway = true;
/** What a customer has done before leaving stays in memory alone. */
let leftAt = '';

const putAway = () =>
  inTurn(async () => {
    const events = waiting.filter((event) => isSent(event) && event.at >= leftAt);
    if (!events.length) return;
    waiting = without(events);
    isAnyAway = true;
    const all = [...((await away.read()) ?? []), ...events];
    await away.write(all.slice(-KEPT));
  });

const takeBack = () =>
  inTurn(async () => {
    const events = isAnyAway && (await away.read());
    if (events && !(await away.forget())) return;
    isAnyAway = false;
    // What the last customer has done stayed here, and comes first.
    const byTime = (one: AppEvent, other: AppEvent) => inOrder(one.at, other.at);
    if (events) waiting = [...events, ...waiting].sort(byTime).slice(-KEPT);
  });

/** Gives whether that is over: what was refused would be refused again. */
async function sendFor(service: EventService) {
  const events = waiting.filter((event) => event.service === service);
  if (!events.length || !isSent({ service })) return true;
  const { ok, problem } = await exchange({
    method: 'POST',
    address: `${AppConfig.eventCollector.replace(/\/+$/, '')}/${service}`,
    headers: { authorization: `Bearer ${keys[service]}` },
    body: { install: await installId(service), events },
    keepalive: !appState.isActive(),
    isOneWay: true,
  });
  const isOver = ok || problem === 'CLIENT_ERROR';
  if (isOver) waiting = without(events);
  return isOver;
}

async function sendAll() {
  const ends = await Promise.all(services.map(sendFor));
  failures = ends.every(Boolean) ? 0 : failures + 1;
}

function begin() {
  const own = sendAll().finally(() => {
    if (sending === own) sending = undefined;
  });
  sending = own;
  return own;
}

async function sendWaiting() {
  if (appState.isActive()) {
    await takeBack();
    await (sending ?? begin());
  } else await putAway();
  timer = undefined;
  sendLater();
}

function sendLater() {
  if (timer || !waiting.some(isSent)) return;
  timer = setTimeout(sendWaiting, failures ? growingPause(failures) : PAUSE);
}

appState.onChange(async (isActive) => {
  if (isActive) return;
  // A page that closes ends what is on its way: it leaves once more, in a way that outlives the page.
  await (failures ? sending : begin());
  if (!appState.isActive()) await putAway();
});

/**
 * Where the events for analytics and its sisters go. They leave together every few seconds, and when
 * the shopper leaves the app, for a service that has a key and a collector; for any other the newest
 * are kept and go nowhere.
 */
export const eventCollector = {
  record(service: EventService, name: string, data: Record<string, unknown> = {}) {
    waiting.push({ id: randomText(), service, name, data, at: new Date().toISOString() });
    if (waiting.length > KEPT) waiting.shift();
    sendLater();
  },
  events: (): readonly AppEvent[] => waiting,
  forgetCustomer() {
    leftAt = new Date().toISOString();
  },
  /** For an end of the app that is known before. */
  putAway,
};
