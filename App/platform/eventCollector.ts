import { exchange } from '@/basics/exchange';
import AppConfig from '@/config/AppConfig';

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

export interface AppEvent {
  service: EventService;
  name: string;
  data: Record<string, unknown>;
  at: string;
}

const KEPT = 500;
const PAUSE = 5000;

let waiting: AppEvent[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

const isSent = (service: EventService) => Boolean(AppConfig.eventCollector && keys[service]);

async function sendFor(service: EventService) {
  const events = waiting.filter((event) => event.service === service);
  if (!events.length || !isSent(service)) return;
  const { ok } = await exchange({
    method: 'POST',
    address: `${AppConfig.eventCollector.replace(/\/+$/, '')}/${service}`,
    headers: { authorization: `Bearer ${keys[service]}` },
    body: { events },
  });
  if (ok) waiting = waiting.filter((event) => !events.includes(event));
}

async function sendAll() {
  timer = undefined;
  for (const service of Object.keys(keys) as EventService[]) await sendFor(service);
}

/**
 * Where the events for analytics and its sisters go. They leave together every few seconds for a
 * service that has a key and a collector; for any other the newest are kept and go nowhere.
 */
export const eventCollector = {
  record(service: EventService, name: string, data: Record<string, unknown> = {}) {
    waiting.push({ service, name, data, at: new Date().toISOString() });
    if (waiting.length > KEPT) waiting.shift();
    if (isSent(service) && !timer) timer = setTimeout(sendAll, PAUSE);
  },
  events: (): readonly AppEvent[] => waiting,
};
