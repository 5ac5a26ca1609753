import { eventCollector } from '@/platform/eventCollector';

type Parameters = Record<string, unknown>;

let isOn = true;

const record = (name: string, parameters?: Parameters) => {
  if (isOn) eventCollector.record('measurement', name, parameters);
};

/**
 * The shop's own measurement, called by screens directly. Its standard events: "select_item",
 * "select_promotion", "select_content", "view_promotion", "search", "share", "refund".
 */
export const measurement = {
  setCollectionEnabled(on: boolean) {
    isOn = on;
  },
  setUserProperties: (properties: Record<string, string>) => record('user_properties', properties),
  logScreenView: (screen_name: string) => record('screen_view', { screen_name }),
  logEvent: record,
};
