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
  /** By this, the service recognises an event that is sent again after a lost answer. */
  id: string;
  service: EventService;
  name: string;
  data: Record<string, unknown>;
  at: string;
}

const MAX_EVENTS = 500;
const PAUSE = 5000;

let waitingEvents: AppEvent[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let isSending = false;
let failures = 0;

const services = Object.keys(keys) as EventService[];
const canSend = ({ service }: Pick<AppEvent, 'service'>) =>
  Boolean(AppConfig.eventCollector && keys[service]);

/** Returns whether no retry is needed: events that were refused would be refused again. */
async function sendFor(service: EventService) {
  const events = waitingEvents.filter((event) => event.service === service);
  if (!events.length || !canSend({ service })) return true;
  const { ok, problem } = await exchange({
    method: 'POST',
    address: `${AppConfig.eventCollector.replace(/\/+$/, '')}/${service}`,
    headers: { authorization: `Bearer ${keys[service]}` },
    body: { install: await installId(service), events },
    keepalive: !appState.isActive(),
    isOneWay: true,
  });
  const isOver = ok || problem === 'CLIENT_ERROR';
  if (isOver) waitingEvents = waitingEvents.filter((event) => !events.includes(event));
  return isOver;
}

async function sendAll() {
  isSending = true;
  const results = await Promise.all(services.map(sendFor));
  isSending = false;
  failures = results.every(Boolean) ? 0 : failures + 1;
  timer = undefined;
  sendLater();
}

function sendLater() {
  if (timer || isSending || !waitingEvents.some(canSend)) return;
  timer = setTimeout(sendAll, failures ? growingPause(failures) : PAUSE);
}

// A shopper who leaves the app may not come back.
appState.onChange((isActive) => {
  if (isActive || isSending) return;
  clearTimeout(timer);
  sendAll();
});

/**
 * Collects the events for analytics, crash reports and the like. They are sent together every few
 * seconds, and when the shopper leaves the app. Without a collector, or a key for the service, only
 * the newest are kept, and none is sent.
 */
export const eventCollector = {
  record(service: EventService, name: string, data: Record<string, unknown> = {}) {
    waitingEvents.push({ id: randomText(), service, name, data, at: new Date().toISOString() });
    if (waitingEvents.length > MAX_EVENTS) waitingEvents.shift();
    sendLater();
  },
  events: (): readonly AppEvent[] => waitingEvents,
};
