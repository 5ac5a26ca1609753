import { exchange } from '@/basics/exchange';
import { growingPause } from '@/basics/growingPause';
import AppConfig from '@/config/AppConfig';
import { appState } from './appState';
import { installId, randomText } from './installId';

const keys = {
  analytics: AppConfig.mixpanelProd ? AppConfig.mixpanelApiKeyProd : AppConfig.mixpanelApiKeyDev,
  measurement: AppConfig.measurementKey,
  attribution: AppConfig.appsFlyerKey,
  engagement: AppConfig.engagementKey,
  recommendation: AppConfig.recommendationKey,
  recording: AppConfig.smartlookApiKey,
  crash: AppConfig.feedbackBearer,
};

type EventService = keyof typeof keys;

export interface AppEvent {
  /** What is sent again after a lost answer counts once. */
  id: string;
  service: EventService;
  name: string;
  data: Record<string, unknown>;
  at: string;
}

const KEPT = 500;
const PAUSE = 5000;

let waiting: AppEvent[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let isSending = false;
let failures = 0;

const services = Object.keys(keys) as EventService[];
const isSent = ({ service }: Pick<AppEvent, 'service'>) =>
  Boolean(AppConfig.eventCollector && keys[service]);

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
  if (isOver) waiting = waiting.filter((event) => !events.includes(event));
  return isOver;
}

async function sendAll() {
  isSending = true;
  const ends = await Promise.all(services.map(sendFor));
  isSending = false;
  failures = ends.every(Boolean) ? 0 : failures + 1;
  timer = undefined;
  sendLater();
}

function sendLater() {
  if (timer || isSending || !waiting.some(isSent)) return;
  timer = setTimeout(sendAll, failures ? growingPause(failures) : PAUSE);
}

// Whoever leaves the app may not come back.
appState.onChange((isActive) => {
  if (isActive || isSending) return;
  clearTimeout(timer);
  sendAll();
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
};
